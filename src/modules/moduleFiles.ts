import type { Reducer } from '@reduxjs/toolkit'
import type { ComponentType } from 'react'
import type { WidgetType } from '@/config/constants'
import type { RouteRow } from '@/helpers/routing/RouteSwitch'
import { i18n } from '@/languages/i18n'
import type { ModuleConfig } from './config/modulesConfig'
import type { ServiceName } from './config/services'

/** A module's part of the home page. */
export interface ModuleWidget {
  id: string
  type: WidgetType
  component: ComponentType
  /** Shown only when the site has one of these services. */
  supportedServices?: ServiceName[]
  hideForGuest?: boolean
}

interface ModuleRoutes {
  default: ComponentType
  /** The pages that don't depend on anything but the path. */
  routes?: RouteRow[]
}

interface ModuleSlice {
  reducer: Reducer
  defaultState?: object
}

const configs = import.meta.glob<ModuleConfig>('./*/config.ts', { eager: true })
const routes = import.meta.glob<ModuleRoutes>('./*/index.tsx')
const widgetTables = import.meta.glob<ModuleWidget[]>('./*/widgets.ts', { import: 'widgets' })
const slices = import.meta.glob<ModuleSlice>('./*/reducer.ts')

/** What modules do on a phone beside their screens; the web never loads it. */
const phoneServices = import.meta.glob<() => void>('./*/phone.ts', { import: 'startOnPhone' })

export async function startPhoneServices() {
  for (const load of Object.values(phoneServices)) (await load())()
}

/** The part of a module that is there from the start. */
export const getModuleConfig = (moduleId: string) => configs[`./${moduleId}/config.ts`]

/** A module's texts arrive with its screens, so that none of them first shows bare keys. */
export async function withTexts<File>(moduleId: string, load: () => Promise<File>) {
  const [file] = await Promise.all([load(), i18n.loadNamespace(moduleId)])
  return file
}

/** Loads the module's routes; undefined for a module that has none. */
export const getModuleRoutes = (moduleId: string) => routes[`./${moduleId}/index.tsx`]

/** What the module offers the home page. */
export async function loadModuleWidgets(moduleId: string) {
  const load = widgetTables[`./${moduleId}/widgets.ts`]
  return load ? withTexts(moduleId, load) : []
}

/** The reducer of a module that keeps a slice of the store. */
export const loadModuleReducer = async (moduleId: string) => slices[`./${moduleId}/reducer.ts`]?.()
