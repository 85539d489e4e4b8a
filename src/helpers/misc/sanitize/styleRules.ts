import { toTable } from '@/helpers/toTable'
import { words } from './words'

/** The values that each allowed property may take. */
export type StyleRules = Record<string, RegExp>

export const HTML_STYLES: StyleRules = toTable({
  'list-style-type': /./,
  color: /^(?:#(?:0x)?[\da-f]+|rgb\(\s*\d{1,3}\s*,\s*\d{1,3}\s*,\s*\d{1,3}\s*\))$/i,
  'text-align': /^(?:left|right|center)$/,
  'font-size': /^\d+(?:px|em|%)$/,
})

/** A CSS value that loads nothing: "url(#...)" refers to the same SVG, and the other functions listed fetch nothing. */
export const SELF_CONTAINED =
  /^(?:[^\\(]|(?:rgba?|hsla?|matrix|rotate|scale|skew[xy]|translate)\(|url\(\s*["']?#)*$/i

const PAINT_PROPERTIES = words(`
  fill fill-opacity fill-rule clip-path clip-rule color display mask mask-type opacity stop-color stop-opacity stroke
  stroke-linecap stroke-linejoin stroke-miterlimit stroke-opacity stroke-width
  font-family font-size font-weight text-anchor visibility`)

export const SVG_STYLES: StyleRules = toTable(
  Object.fromEntries(PAINT_PROPERTIES.map(name => [name, SELF_CONTAINED])),
)

/** Removes all declarations that the rules don't allow. */
export function filterStyle(style: string, rules: StyleRules) {
  const declarations = style.split(';').map(declaration => {
    const [name = '', ...value] = declaration.split(':')
    return { name: name.trim().toLowerCase(), value: value.join(':').trim() }
  })
  return declarations
    .filter(({ name, value }) => rules[name]?.test(value))
    .map(({ name, value }) => `${name}:${value}`)
    .join(';')
}
