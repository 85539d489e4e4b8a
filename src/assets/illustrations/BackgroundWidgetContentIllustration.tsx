/*
 * Gives widgetHeader a loader for the content background, not the scene.
 */
import { widgetHeader } from './widgetHeader'

export const BackgroundWidgetContentIllustration = widgetHeader(
  () => import('./scenes/BackgroundWidgetContent'),
)
