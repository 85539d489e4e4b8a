/*
 * A prompt with a button that opens the code scanner. The result goes to `onScan` unread, so
 * making sense of it is up to the parent.
 */
import { QrCode24Icon } from '@/assets/icons/line/QrCode24Icon'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { QrCodeReader, type QrScanResult } from '@/components/molecules/QrCodeReader/QrCodeReader'
import { Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import styles from '../FormStepPage/FormStepPage.module.css'

interface AssetScannerProps {
  label: Label
  /**
   * The result's `response` can be undefined after a failed scan, which the callback has to allow
   * for.
   */
  onScan: (result: QrScanResult) => void
}

export const AssetScanner = ({ label, onScan }: AssetScannerProps) => (
  <div className={styles.scanner}>
    <p>{label('Ref: Do you have a location QR code')}</p>
    <QrCodeReader
      label={label}
      title={label('Ref: Add location with QR Scanner')}
      buttonLabel={label('Ref: Scan QR Code')}
      buttonProps={{
        look: ButtonLook.SECONDARY,
        size: Size.SMALL,
        affix: QrCode24Icon,
        fullWidth: true,
        contentCenterAlign: true,
      }}
      onQrCodeScan={onScan}
    />
  </div>
)
