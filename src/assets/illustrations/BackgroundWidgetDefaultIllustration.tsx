/*
 * Gives widgetHeader the default background as an import it can defer.
 */
import { widgetHeader } from './widgetHeader'

export const BackgroundWidgetDefaultIllustration = widgetHeader(
  () => import('./scenes/BackgroundWidgetDefault'),
)
