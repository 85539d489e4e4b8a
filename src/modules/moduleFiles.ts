import type { Reducer } from '@reduxjs/toolkit'
import type { ComponentType } from 'react'
import { i18n } from '@/languages/i18n'
import type { ModuleConfig } from './config/modulesConfig'
import type { ModuleWidget } from './config/moduleWidget'

interface ModuleSlice {
  reducer: Reducer
  defaultState?: object
}

const configs = import.meta.glob<ModuleConfig>('./*/config.ts', { eager: true })
const routes = import.meta.glob<{ default: ComponentType }>('./*/index.tsx')
const widgetTables = import.meta.glob<ModuleWidget[]>('./*/widgets.ts', { import: 'widgets' })
const slices = import.meta.glob<ModuleSlice>('./*/reducer.ts')

/** The part of a module that is there from the start. */
export const getModuleConfig = (moduleId: string) => configs[`./${moduleId}/config.ts`]

/** The module's routes; its texts arrive with them, so that its first screen never shows bare keys. */
export async function loadModuleRoutes(moduleId: string) {
  const load = routes[`./${moduleId}/index.tsx`]
  if (!load) throw new Error(`The module ${moduleId} has no index.tsx`)
  const [module] = await Promise.all([load(), i18n.loadNamespace(moduleId)])
  return module
}

/** What the module offers the home page. */
export async function loadModuleWidgets(moduleId: string) {
  const load = widgetTables[`./${moduleId}/widgets.ts`]
  if (!load) return []
  const [widgets] = await Promise.all([load(), i18n.loadNamespace(moduleId)])
  return widgets
}

/** The reducer of a module that keeps a slice of the store. */
export const loadModuleReducer = async (moduleId: string) => slices[`./${moduleId}/reducer.ts`]?.()
