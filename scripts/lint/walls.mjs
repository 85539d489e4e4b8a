import { dirname, relative, resolve } from 'node:path'

const SOURCES = resolve(import.meta.dirname, '../../src')

/** Shared code stands below the modules; the rest of `src` starts them and may know them. */
const SHARED = /^(api|assets|components|config|helpers|languages|native|services|telemetry)\//
const TABLES = /^modules\/(config\/|services$)/

/** What shared code may know of Core: its configuration, its types, and what reads its state. */
const GROUND = new RegExp(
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

/** Why the file may not import the other one; both are named from `src` on. */
export function findWall(file, imported) {
  if (!imported.startsWith('modules/') || TABLES.test(imported)) return undefined
  if (SHARED.test(file)) {
    return GROUND.test(imported) ? undefined : 'Shared code knows no module but the ground of Core.'
  }
  const [own, other] = [moduleOf(file), moduleOf(imported)]
  if (!own || !other || own === other || other === 'Core' || OPEN_TO_OTHERS.test(imported)) return undefined
  return `Of ${other} other modules know its config and its front door; else they meet through the registry.`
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
