import { WidgetType } from '@/config/constants'
import type { ModuleWidget } from '@/modules/moduleFiles'
import { MenusWidget } from './components/Widget/MenusWidget'

export const widgets: ModuleWidget[] = [
  { id: 'MenusWidget', type: WidgetType.NORMAL, component: MenusWidget },
]
