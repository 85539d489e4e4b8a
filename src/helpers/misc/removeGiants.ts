/** In widths of the drawing. Browsers take seconds to stroke a single curve that reaches thousands of widths beyond. */
const MAX_REACH = 1000

const NUMBERS = /\d*\.?\d+(?:e[-+]?\d+)?/gi
const SHAPES = 'circle, ellipse, line, path, polygon, polyline, rect, text, tspan'
const NOT_SIZES = new Set(['id', 'style', 'aria-label'])
/** The digits of colours and of references such as "url(#mask0_10234_98765)" are no sizes. */
const COLOUR_OR_REFERENCE = /^\s*(?:#|url\()/i

const findLargest = (text: string) =>
  (text.match(NUMBERS) ?? []).reduce((largest, digits) => Math.max(largest, Number(digits)), 0)

const findSize = (shape: Element) =>
  [...shape.attributes].reduce(
    (size, { name, value }) =>
      NOT_SIZES.has(name) || COLOUR_OR_REFERENCE.test(value) ? size : Math.max(size, findLargest(value)),
    0,
  )

/** The largest factor by which the element's own `transform` enlarges its content. */
function getEnlargement(element: Element) {
  if (!(element instanceof SVGGraphicsElement)) return 1
  return [...element.transform.baseVal].reduce((product, { matrix: { a, b, c, d } }) => {
    return product * Math.max(...[a, b, c, d].map(Math.abs))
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
    if (element.matches(SHAPES) && findSize(element) * unit > MAX_REACH) element.remove()
  }
}
