import { findReach, straightenArcs } from './pathReach'
import { words } from './words'

/** In widths of the drawing. Browsers take seconds to stroke a single curve that reaches thousands of widths beyond. */
const MAX_REACH = 1000
/**
 * Also in widths: drawing programs leave shapes where they were on the canvas, and shift them into view. Farther out,
 * browsers lack the precision to stroke them fast.
 */
const MAX_DISTANCE = 2500

const NUMBERS = /\d*\.?\d+(?:e[-+]?\d+)?/gi
export const OUTLINES = 'circle, ellipse, line, path, polygon, polyline, rect'
const SHAPES = `${OUTLINES}, text, tspan`
const NO_LENGTHS = new Set(words('id style aria-label transform'))
const PLACES = new Set(words('x y cx cy x1 y1 x2 y2'))
/** The digits of colours and of references such as "url(#mask0_10234_98765)" are no lengths. */
const COLOUR_OR_REFERENCE = /^\s*(?:#|url\()/i

const findLargest = (text: string) =>
  (text.match(NUMBERS) ?? []).reduce((largest, digits) => Math.max(largest, Number(digits)), 0)

/** Whether an attribute makes its shape too large or puts it too far away. */
function isGiant({ name, value }: Attr, unit: number) {
  if (NO_LENGTHS.has(name) || COLOUR_OR_REFERENCE.test(value)) return false
  const distance = findLargest(value) * unit
  if (distance <= MAX_REACH) return false
  if (distance > MAX_DISTANCE) return true
  return !PLACES.has(name) && findReach(name === 'points' ? `M${value}` : value) * unit > MAX_REACH
}

/** The largest factor by which the element's own `transform` enlarges its content. */
function getEnlargement(element: Element) {
  if (!(element instanceof SVGGraphicsElement)) return 1
  return [...element.transform.baseVal].reduce((product, { matrix: { a, b, c, d } }) => {
    return (product * (Math.hypot(a + d, b - c) + Math.hypot(a - d, b + c))) / 2
  }, 1)
}

/** The length of one unit inside the element, in widths of the drawing. */
function getUnit(element: Element, outerUnit: number) {
  const side = Number(
    element
      .getAttribute('viewBox')
      ?.trim()
      .split(/[\s,]+/)[2],
  )
  const width = Number.parseFloat(element.getAttribute('width') ?? '')
  const isFrame = element.matches('svg') && side > 0
  return isFrame ? (width ? width * outerUnit : 1) / side : outerUnit * getEnlargement(element)
}

/** Removes the shapes of an SVG that are thousands of times larger than it. */
export function removeGiants(drawing: Element) {
  const width = Number.parseFloat(drawing.getAttribute('width') ?? '') || 100
  const units = new Map<Element | null, number>()
  for (const element of [drawing, ...drawing.querySelectorAll('*')]) {
    const unit = getUnit(element, units.get(element.parentElement) ?? 1 / width)
    units.set(element, unit)
    if (!element.matches(SHAPES)) continue
    const path = element.getAttribute('d') ?? ''
    if (findLargest(path) * unit > MAX_REACH)
      element.setAttribute('d', straightenArcs(path, MAX_REACH / unit))
    if ([...element.attributes].some(attribute => isGiant(attribute, unit))) element.remove()
  }
}
