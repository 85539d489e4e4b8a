/*
 * Lists the module's one widget, which supports the menu service as well as the order service.
 */
import { WidgetType } from '@/config/constants'
import { SERVICE } from '@/modules/config/services'
import type { ModuleWidget } from '@/modules/moduleFiles'
import { MenusWidget } from './widgets/MenusWidget/MenusWidget'

export const widgets: ModuleWidget[] = [
  {
    id: 'MenusWidget',
    type: WidgetType.NORMAL,
    component: MenusWidget,
    supportedServices: [SERVICE.FOOD_MENU, SERVICE.FOOD_ORDER],
  },
]
