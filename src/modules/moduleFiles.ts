import type { Reducer } from '@reduxjs/toolkit'
import type { ComponentType } from 'react'
import type { WidgetType } from '@/config/constants'
import type { RouteRow } from '@/helpers/routing/RouteSwitch'
import { i18n } from '@/languages/i18n'
import type { ModuleConfig } from './config/modulesConfig'
import type { ServiceName } from './config/services'

/** A widget that the module adds to the home page. */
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
  /** The pages that can be preloaded, as their elements need no props from the module's component. */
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

/** Background work of the modules in the phone app. Browsers never load it. */
const phoneServices = import.meta.glob<() => void>('./*/phone.ts', { import: 'startOnPhone' })

export async function startPhoneServices() {
  for (const load of Object.values(phoneServices)) (await load())()
}

/** The only part of a module that is loaded at start. */
export const getModuleConfig = (moduleId: string) => configs[`./${moduleId}/config.ts`]

/** Loads a module's file together with its texts: without them the screen would first show text keys. */
export async function withTexts<File>(moduleId: string, load: () => Promise<File>) {
  const [file] = await Promise.all([load(), i18n.openNamespace(moduleId)])
  return file
}

/** Undefined for a module without routes. */
export const getModuleRoutes = (moduleId: string) => routes[`./${moduleId}/index.tsx`]

export async function loadModuleWidgets(moduleId: string) {
  const load = widgetTables[`./${moduleId}/widgets.ts`]
  return load ? withTexts(moduleId, load) : []
}

/** Undefined for a module without a slice of the store. */
export const loadModuleReducer = async (moduleId: string) => slices[`./${moduleId}/reducer.ts`]?.()
