/*
 * Supplies widgetHeader with the service request background through a deferred import.
 */
import { widgetHeader } from './widgetHeader'

export const BackgroundWidgetServiceRequestIllustration = widgetHeader(
  () => import('./scenes/BackgroundWidgetServiceRequest'),
)
