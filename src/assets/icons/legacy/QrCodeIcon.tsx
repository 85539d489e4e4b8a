/*
 * Frames the shared QrCodeShape at 24 units in the current colour.
 */
import { drawing, square } from '@/assets/drawing'
import { QrCodeShape } from '../shapes/QrCodeShape'

export const QrCodeIcon = drawing(square(24), <QrCodeShape paint="currentColor" />)
