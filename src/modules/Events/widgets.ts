/*
 * Registers the module's only widget, the one that shows coming events.
 */
import { WidgetType } from '@/config/constants'
import type { ModuleWidget } from '@/modules/moduleFiles'
import { EventsWidget } from './components/Widget/EventsWidget'

export const widgets: ModuleWidget[] = [
  { id: 'EventsWidget', type: WidgetType.NORMAL, component: EventsWidget },
]
