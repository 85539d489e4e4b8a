export const GRADIENTS = 'linearGradient, radialGradient'
/** Elements of an SVG that others inherit from the group around them. */
export const INHERITED = 'marker, pattern'

const countParts = (element: Element) => 1 + element.querySelectorAll('*').length

/** An upper limit for the points of a shape. */
const countPoints = (shape: Element) =>
  (shape.getAttribute('d') ?? shape.getAttribute('points') ?? '').split(/\d\D/).length

const countAllPoints = (shapes: Iterable<Element>) =>
  [...shapes].reduce((sum, shape) => sum + countPoints(shape), 0)

/**
 * About how many parts a browser handles because `element` refers to `target`: it draws a pattern in every shape and a
 * marker at every point, and joins the shapes of a clip point by point.
 */
export function countReusedParts(element: Element, target: Element) {
  if (element.matches('textPath')) return countPoints(target)
  if (target.matches('clipPath') && target.childElementCount > 1) return countAllPoints(target.children)
  if (!target.matches(INHERITED)) return countParts(target)
  const users = [element, ...element.querySelectorAll('*')]
  return countParts(target) * (target.matches('marker') ? countAllPoints(users) : users.length)
}
