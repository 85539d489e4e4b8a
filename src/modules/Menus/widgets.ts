/*
 * Offers the menu widget to the app as a list with one entry.
 */
import { WidgetType } from '@/config/constants'
import type { ModuleWidget } from '@/modules/moduleFiles'
import { Widget } from './components/Widget/Widget'

export const widgets: ModuleWidget[] = [{ id: 'MenusWidget', type: WidgetType.NORMAL, component: Widget }]
