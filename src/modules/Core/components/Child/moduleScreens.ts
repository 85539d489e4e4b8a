import { type ComponentType, lazy, type LazyExoticComponent } from 'react'

const moduleEntries = import.meta.glob<{ default: ComponentType }>([
  '/src/modules/*/index.tsx',
  '!/src/modules/Core/index.tsx',
])

/** The root screen of each module folder, loaded when it is first shown. */
export const moduleScreens: Partial<Record<string, LazyExoticComponent<ComponentType>>> = {
  Home: lazy(() => import('../HomePage/HomePage')),
  Account: lazy(() => import('../Account/AccountRoutes')),
  Legal: lazy(() => import('../Legal/LegalRoutes')),
}
for (const [path, load] of Object.entries(moduleEntries)) {
  moduleScreens[path.split('/')[3] ?? ''] = lazy(load)
}
// The menu is the ordering module's own read-only side.
moduleScreens.Menu = moduleScreens.Order
