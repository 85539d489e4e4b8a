/*
 * Registers the module's two widgets: the news list at normal size and the promotions as a mini
 * widget.
 */
import { WidgetType } from '@/config/constants'
import type { ModuleWidget } from '@/modules/moduleFiles'
import { ContentWidget } from './components/Widget/ContentWidget'
import { PromotionsWidget } from './components/Widget/PromotionsWidget'

export const widgets: ModuleWidget[] = [
  { id: 'ContentWidget', type: WidgetType.NORMAL, component: ContentWidget },
  { id: 'PromotionsWidget', type: WidgetType.MINI, component: PromotionsWidget },
]
