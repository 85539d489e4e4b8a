import type { ComponentType } from 'react'
import type { WidgetType } from '@/config/constants'
import type { ServiceName } from './services'

/** A module's part of the home page. */
export interface ModuleWidget {
  id: string
  type: WidgetType
  component: ComponentType
  /** Shown only when the site has one of these services. */
  supportedServices?: ServiceName[]
  hideForGuest?: boolean
}
