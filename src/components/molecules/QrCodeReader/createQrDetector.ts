import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill'
// Not a dependency of ours: this has to be the version that `barcode-detector` depends on.
import decoderUrl from 'zxing-wasm/reader/zxing_reader.wasm?url'

prepareZXingModule({ overrides: { locateFile: () => decoderUrl } })

export const createQrDetector = () => new BarcodeDetector({ formats: ['qr_code'] })
