import { existsSync, readdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import type { Rolldown } from 'vite'

type Context = Parameters<Rolldown.CodeSplittingNameFunction>[1]

const source = (path: string) => fileURLToPath(new URL(`../../src/${path}`, import.meta.url))

const START = source('index.tsx')
const FIRST_SCREENS = ['HomePage', 'LoginPage'].map(name =>
  source(`modules/Core/components/${name}/${name}.tsx`),
)
/** Most pages after the first one are lists. */
const LIST_PAGE = source('components/templates/ListPage/ListPage.tsx')
const WIDGETS = readdirSync(source('modules'))
  .map(name => source(`modules/${name}/widgets.ts`))
  .filter(existsSync)

/** The file and all its static imports. */
function collect(id: string, context: Context, found = new Set<string>()) {
  if (found.has(id)) return found
  found.add(id)
  for (const imported of context.getModuleInfo(id)?.importedIds ?? []) collect(imported, context, found)
  return found
}

/**
 * Groups the chunks of the first screens: modules that the same first screens and widgets import share one. By itself
 * the bundler makes many more, and the login page would load 45 files instead of 8.
 */
export function firstChunks() {
  let importSets: Set<string>[] | undefined
  const name: Rolldown.CodeSplittingNameFunction = (id, context) => {
    importSets ??= [START, LIST_PAGE, ...FIRST_SCREENS, ...WIDGETS].map(file => collect(file, context))
    const [start, list, ...importers] = importSets.map(files => files.has(id))
    if (start) return 'client'
    const key = importers.map(Number).join('')
    const isFirst = importers.slice(0, FIRST_SCREENS.length).some(Boolean)
    if (isFirst) return `first-${key}`
    if (importers.filter(Boolean).length > 1) return 'widgets'
    return list ? `lists-${key}` : null
  }
  return { name, debugName: 'first pages', includeDependenciesRecursively: false }
}
