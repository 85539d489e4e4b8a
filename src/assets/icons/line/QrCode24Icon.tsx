/*
 * Frames QrCodeShape in 24 units and gives it no paint.
 */
import { drawing } from '@/assets/drawing'
import { withIconAria } from '@/assets/withIconAria'
import { QrCodeShape } from '../shapes/QrCodeShape'

export const QrCode24Icon = withIconAria(drawing({ viewBox: '0 0 24 24' }, <QrCodeShape />))
