import { dirname, relative, resolve } from 'node:path'

const SOURCES = resolve(import.meta.dirname, '../../src')

/** Shared code, which may not import modules. The rest of `src` starts the modules, and may import them. */
const SHARED = /^(api|assets|components|config|helpers|languages|native|services|telemetry)\//
const REGISTRY = /^modules\/(config\/|services$)/

/** The parts of Core that shared code may import: its configuration, its types, and functions that read its state. */
const OPEN_CORE = new RegExp(
  `^modules/Core/(${[
    'config',
    'types/.*',
    'state/.*',
    'theme/themeKeys',
    'api/coreConfig',
    'mocks/mockResponse',
    'helpers/tokensHelpers',
    'hooks/(useLanguage|useSite)',
  ].join('|')})$`,
)

const OPEN_TO_OTHERS = /^modules\/[^/]+\/(config|frontDoor)$/
const moduleOf = path => /^modules\/([A-Z][^/]*)\//.exec(path)?.[1]

/** The levels of the design system, from the lowest. Each may import its own and those below it. */
const LEVELS = ['atoms', 'molecules', 'templates']
const levelOf = path => LEVELS.indexOf(/^components\/([^/]+)\//.exec(path)?.[1])

/** A filter by day opens a calendar in a modal. Its control and its settings stay with those of the other filters. */
const CALENDAR_FILTER = /^components\/atoms\/Filters\/(CalendarFilter|types)\b/
const highestImportOf = path => (CALENDAR_FILTER.test(path) ? LEVELS.indexOf('molecules') : levelOf(path))

/** Returns the reason why a file may not import another one, if there is any. Both paths are relative to `src`. */
export function findWall(file, imported) {
  const [level, importedLevel] = [levelOf(file), levelOf(imported)]
  if (level >= 0 && importedLevel > highestImportOf(file))
    return `In the design system, ${LEVELS[level]} may import no ${LEVELS[importedLevel]}.`
  if (!imported.startsWith('modules/') || REGISTRY.test(imported)) return undefined
  if (SHARED.test(file)) {
    return OPEN_CORE.test(imported)
      ? undefined
      : 'Shared code may import no module, except the parts of Core that scripts/lint/walls.mjs lists.'
  }
  const [own, other] = [moduleOf(file), moduleOf(imported)]
  if (!own || !other || own === other || other === 'Core' || OPEN_TO_OTHERS.test(imported)) return undefined
  return `Other modules may import only the config and frontDoor files of ${other}. Everything else goes through src/modules/config.`
}

function toSourcePath(file, specifier) {
  const path = specifier.startsWith('@/')
    ? specifier.slice(2)
    : relative(SOURCES, resolve(dirname(file), specifier))
  return path.replace(/\.[jt]sx?$/, '')
}

const walls = {
  create(context) {
    const file = relative(SOURCES, context.filename)
    const check = ({ source }) => {
      const specifier = source?.value
      if (typeof specifier !== 'string' || !/^(@\/|\.)/.test(specifier)) return
      const message = findWall(file, toSourcePath(context.filename, specifier))
      if (message) context.report({ node: source, message })
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    }
  },
}

export default { meta: { name: 'client' }, rules: { walls } }
