import type { ReactNode } from 'react'

export interface SideBarItemModel {
  icon: ReactNode
  title: string
  /** A path of the app, or an external URL. */
  linkTo: string
  active?: boolean
}

export interface SideBarModel {
  site: { title: string; name: string; linkTo: string; active: boolean }
  homeSection: SideBarItemModel
  servicesSection: { sectionTitle: string; items: SideBarItemModel[] }
  isLoading: boolean
}
