/*
 * Registers the module's one widget, of the normal type, with the component that draws it.
 */
import { WidgetType } from '@/config/constants'
import type { ModuleWidget } from '@/modules/moduleFiles'
import { ServiceRequestWidget } from './components/Widget/ServiceRequestWidget'

export const widgets: ModuleWidget[] = [
  { id: 'ServiceRequestWidget', type: WidgetType.NORMAL, component: ServiceRequestWidget },
]
