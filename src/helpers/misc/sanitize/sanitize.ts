import DOMPurify, { type Config, type UponSanitizeAttributeHook } from 'dompurify'
import { isDrawingAddress } from '@/helpers/images/isDrawingAddress'
import { copyClipShapes } from './copyClipShapes'
import { inlineStyles } from './inlineStyles'
import { limitLayers } from './limitLayers'
import { removeGiants } from './removeGiants'
import { filterStyle, HTML_STYLES, SELF_CONTAINED, SVG_STYLES, type StyleRules } from './styleRules'
import { untangleDrawing } from './untangleDrawing'
import { words } from './words'

interface AllowList {
  tags: string[]
  /** By tag; "*" applies to every tag. */
  attributes: Record<string, string[]>
  styles: StyleRules
}

export const ALLOWED_ATTRIBUTES = { img: ['src', 'alt'], a: ['href'], '*': ['style', 'title'] }

const HTML_ALLOWED: AllowList = {
  tags: words(`
    address article aside blockquote div figcaption figure footer header h1 h2 h3 h4 h5 h6 hr main nav p pre
    section dd dl dt li ol ul caption col colgroup table tbody td tfoot th thead tr
    a abbr b bdi bdo br cite code data del dfn em i img kbd mark q rp rt ruby s samp small span strong sub
    sup time u var wbr`),
  attributes: ALLOWED_ATTRIBUTES,
  styles: HTML_STYLES,
}

/** Allows `http(s):`, `mailto:` and `tel:`, and URLs without a scheme. */
const ALLOWED_URI_REGEXP = /^(?:(?:https?|mailto|tel):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i

/** Filters and dashes are removed too: eighty blurs or ten finely dashed lines are enough to freeze the page. */
const SVG_CONFIG: Config = {
  USE_PROFILES: { svg: true },
  // Only for `copyClipShapes`, which leaves none.
  ADD_TAGS: ['use'],
  FORBID_TAGS: words(`
    a audio canvas filter image style video
    animate animatecolor animatemotion animatetransform mpath set`),
  FORBID_ATTR: words('class filter overflow stroke-dasharray stroke-dashoffset tabindex'),
  ALLOW_DATA_ATTR: false,
}

const purifier = DOMPurify(window)

/**
 * Chromium reads the style sheets of every document, and crashes at those with thousands of nested rules. They would be
 * removed anyway, as these elements are.
 */
const disarmStyleSheets = (markup: string) => markup.replaceAll(/(<\/?)style\b/gi, '$1noembed')

function purify(markup: string, config: Config, judgeAttribute: UponSanitizeAttributeHook) {
  purifier.addHook('uponSanitizeAttribute', judgeAttribute)
  try {
    return purifier.sanitize(disarmStyleSheets(markup), config)
  } finally {
    purifier.removeHook('uponSanitizeAttribute')
  }
}

/**
 * Removes everything from untrusted HTML that could run code or imitate the client. Options replace the default lists.
 */
export function sanitizeHtml(html: string, options?: Partial<AllowList>) {
  const { tags, attributes, styles } = { ...HTML_ALLOWED, ...options }
  const config: Config = {
    ALLOWED_TAGS: tags,
    ALLOWED_ATTR: Object.values(attributes).flat(),
    ALLOWED_URI_REGEXP,
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
    // If the caller allows ids, they get a prefix.
    SANITIZE_NAMED_PROPS: true,
  }
  return purify(html, config, (element, attribute) => {
    const allowed = [...(attributes['*'] ?? []), ...(attributes[element.nodeName.toLowerCase()] ?? [])]
    const isStyle = attribute.attrName === 'style'
    if (isStyle) attribute.attrValue = filterStyle(attribute.attrValue, styles)
    // An SVG in the `src` of an image would bypass `sanitizeSvg`.
    const isDrawing = attribute.attrName === 'src' && isDrawingAddress(attribute.attrValue)
    const isUseless = isDrawing || (isStyle && !attribute.attrValue)
    attribute.keepAttr = allowed.includes(attribute.attrName) && !isUseless
  })
}

function readDrawing(svg: string) {
  const template = document.createElement('template')
  template.innerHTML = purify(inlineStyles(svg), SVG_CONFIG, (_element, attribute) => {
    if (attribute.attrName === 'style') attribute.attrValue = filterStyle(attribute.attrValue, SVG_STYLES)
    const { attrName, attrValue } = attribute
    const isOutside = attrName.endsWith('href') && !attrValue.startsWith('#')
    attribute.keepAttr = !isOutside && SELF_CONTAINED.test(attrValue)
  })
  const drawing = template.content.querySelector('svg')
  if (drawing) {
    copyClipShapes(drawing)
    removeGiants(drawing)
    limitLayers(drawing)
    untangleDrawing(drawing)
  }
  return drawing
}

/** Removes everything from an untrusted SVG that runs code, animates, loads files or could freeze the page. */
export const sanitizeSvg = (svg: string) => readDrawing(svg)?.outerHTML ?? ''

/** The same, as the content of an SVG file. */
export function toSvgFile(svg: string) {
  const drawing = readDrawing(svg)
  return drawing ? new XMLSerializer().serializeToString(drawing) : ''
}

const DEFAULT_SIDE = 32

function readSide(svgTag: string, name: string) {
  const side = new RegExp(`\\s${name}\\s*=\\s*["'](\\d+)["']`, 'i').exec(svgTag)?.[1]
  return side === undefined ? DEFAULT_SIDE : Number(side)
}

/** Allows SVGs to shrink if they are larger than their container. */
export const normaliseSvgSize = (svg: string, max = DEFAULT_SIDE) =>
  svg.replace(/<svg\b[^<>]*>/i, tag => {
    const width = readSide(tag, 'width')
    const height = readSide(tag, 'height')
    if (width <= max && height <= max) return tag
    const flexible = tag.replaceAll(/\s(?:width|height)\s*=\s*(?:"[^"]*"|'[^']*')/gi, '')
    const hasViewBox = /\sviewBox\s*=/i.test(tag)
    return hasViewBox ? flexible : flexible.replace(/^<svg/i, `<svg viewBox="0 0 ${width} ${height}"`)
  })
