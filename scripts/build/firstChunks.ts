import { existsSync, readdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import type { Rolldown } from 'vite'

type Context = Parameters<Rolldown.CodeSplittingNameFunction>[1]

const source = (path: string) => fileURLToPath(new URL(`../../src/${path}`, import.meta.url))

const START = source('main.tsx')
const FIRST_SCREENS = ['HomePage', 'LoginPage'].map(name =>
  source(`modules/Core/components/${name}/${name}.tsx`),
)
/** What most pages after the first one need. */
const LIST_PAGE = source('components/templates/ListPage/ListPage.tsx')
const WIDGETS = readdirSync(source('modules'))
  .map(name => source(`modules/${name}/widgets.ts`))
  .filter(existsSync)

/** The file and all that it can't start without. */
function collect(id: string, context: Context, found = new Set<string>()) {
  if (found.has(id)) return found
  found.add(id)
  for (const imported of context.getModuleInfo(id)?.importedIds ?? []) collect(imported, context, found)
  return found
}

/**
 * The pages that a visit begins with, and the lists that most others are, arrive in a few files instead of dozens:
 * what the same of these pages and of the home page's widgets need lies in one file.
 */
export function firstChunks() {
  let sets: Set<string>[] | undefined
  const name: Rolldown.CodeSplittingNameFunction = (id, context) => {
    sets ??= [START, LIST_PAGE, ...FIRST_SCREENS, ...WIDGETS].map(file => collect(file, context))
    const [start, list, ...users] = sets.map(files => files.has(id))
    if (start) return 'client'
    const key = users.map(Number).join('')
    const isFirst = users.slice(0, FIRST_SCREENS.length).some(Boolean)
    if (isFirst) return `first-${key}`
    if (users.filter(Boolean).length > 1) return 'widgets'
    return list ? `lists-${key}` : null
  }
  return { name, debugName: 'first pages', includeDependenciesRecursively: false }
}
