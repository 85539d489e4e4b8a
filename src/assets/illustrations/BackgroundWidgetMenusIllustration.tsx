/*
 * Lets widgetHeader decide when the menus background scene is imported.
 */
import { widgetHeader } from './widgetHeader'

export const BackgroundWidgetMenusIllustration = widgetHeader(() => import('./scenes/BackgroundWidgetMenus'))
