import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill'
// The decoder's own file, in the version that the detector brings along.
import decoderUrl from 'zxing-wasm/reader/zxing_reader.wasm?url'

prepareZXingModule({ overrides: { locateFile: () => decoderUrl } })

export const createQrDetector = () => new BarcodeDetector({ formats: ['qr_code'] })
