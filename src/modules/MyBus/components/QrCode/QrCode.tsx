/*
 * Draws the user's pass as a QR code, with a greeting and a text below it. What it shows about the
 * user comes from the login status; a missing or oversized code is left out while the rest of the
 * page stays.
 */
import { QRCode as CodeDrawing } from 'react-qr-code'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import { Layout, LayoutBehaviorType } from '@/components/templates/Layout/Layout'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useMyBusTranslation } from '../../hooks/useMyBusTranslation'
import styles from './QrCode.module.css'

/** The capacity of the largest QR code. */
const MAX_BYTES = 2953

/**
 * Counts UTF-8 bytes, since text.length would count 日 as one instead of three.
 */
const fitsCode = (text: string) => new TextEncoder().encode(text).length <= MAX_BYTES

/** Works offline, as the pass is part of the stored user. */
export default function QrCode() {
  const label = useMyBusTranslation('QrCode')
  const { qrCode, firstName, lastName } = useLoginStatus().user
  // Empty names are dropped before joining, so '' and 'Lee' give "Hi Lee" without a double space.
  return (
    <SimplePage title={label('Ref: Page title')} hasBackLink={false}>
      <Layout layoutBehaviorType={LayoutBehaviorType.CenteredPage}>
        <div className={styles.pass}>
          {qrCode && fitsCode(qrCode) && (
            <CodeDrawing value={qrCode} size={200} bgColor="transparent" title={label('Ref: Page title')} />
          )}
          <Title size={TitleSize.HEADLINES}>
            {[label('Ref: Hi'), firstName, lastName].filter(Boolean).join(' ')}
          </Title>
          <p className="bodySBold">{label('Ref: Page content body')}</p>
        </div>
      </Layout>
    </SimplePage>
  )
}
