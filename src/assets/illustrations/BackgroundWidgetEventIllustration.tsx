/*
 * Passes the event background to widgetHeader as a dynamic import function.
 */
import { widgetHeader } from './widgetHeader'

export const BackgroundWidgetEventIllustration = widgetHeader(() => import('./scenes/BackgroundWidgetEvent'))
