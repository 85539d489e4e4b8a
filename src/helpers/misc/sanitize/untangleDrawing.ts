import { countReusedParts, GRADIENTS, INHERITED } from './countReusedParts'

/** Elements of an SVG that are defined once and drawn wherever they are referenced. */
const REUSED = 'clipPath, marker, mask, pattern'
/** Browsers also accept a reference without its closing bracket. */
const REFERENCE = /url\(\s*["']?#([^"')]*)["']?\s*\)?/gi

/** More than real SVGs draw by reference, and few enough to draw in a moment. */
const MAX_REUSED_PARTS = 2000

/** Whether an element that is itself drawn by reference, or hands its attributes down to one, refers to another. */
const isNested = (element: Element, target: Element) =>
  element.closest(REUSED) ?? (target.matches(INHERITED) && element.querySelector(REUSED))

let drawings = 0

/**
 * Removes references from an SVG that could freeze the client: nested ones, as eight markers that each draw eight others
 * make 16 million after eight levels, and those to large parts from many places. Also makes the ids unique on the page,
 * as drawing programs give every file the same.
 */
export function untangleDrawing(drawing: Element) {
  const prefix = `drawing${(drawings += 1)}-`
  const elements = [drawing, ...drawing.querySelectorAll('*')]
  const targets = new Map(elements.toReversed().map(element => [element.id, element]))
  let partsLeft = MAX_REUSED_PARTS

  function mayUse(element: Element, target: Element | undefined) {
    if (!target || target.matches(GRADIENTS)) return Boolean(target)
    if (partsLeft < 0 || isNested(element, target)) return false
    partsLeft -= countReusedParts(element, target)
    return partsLeft >= 0
  }

  for (const element of elements)
    for (const attribute of element.attributes) {
      const { name, value } = attribute
      if (name === 'id') attribute.value = prefix + value
      else if (name.endsWith('href'))
        attribute.value = mayUse(element, targets.get(value.slice(1))) ? `#${prefix}${value.slice(1)}` : ''
      else if (value.includes('('))
        attribute.value = value.replaceAll(REFERENCE, (_reference, id: string) =>
          mayUse(element, targets.get(id)) ? `url(#${prefix}${id})` : 'none',
        )
    }
}
