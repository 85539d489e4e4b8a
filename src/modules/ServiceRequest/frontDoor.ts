/*
 * Lends out the QR landing page, whose import waits inside a function.
 */
import { lendScreen } from '../lend'

export const QrLandingPage = lendScreen(
  'ServiceRequest',
  () => import('./components/QrLandingPage/QrLandingPage'),
)
