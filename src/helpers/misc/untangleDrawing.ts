const GRADIENTS = 'linearGradient, radialGradient'
/** Elements of an SVG that are defined once and drawn wherever they are referenced. */
const REUSED = 'clipPath, marker, mask, pattern'
/** Those of them that elements inherit from the group around them. */
const INHERITED = 'marker, pattern'
/** Browsers also accept a reference without its closing bracket. */
const REFERENCE = /url\(\s*["']?#([^"')]*)["']?\s*\)?/gi

/** References to gradients are cheap. Others are allowed only outside elements that are themselves referenced. */
const mayUse = (element: Element, target: Element) =>
  target.matches(GRADIENTS) ||
  !(element.closest(REUSED) || (target.matches(INHERITED) && element.querySelector(REUSED)))

let drawings = 0

/**
 * Removes nested references from an SVG, which could freeze the client: eight markers that each draw eight others make
 * 16 million after eight levels. Also makes the ids unique on the page, as drawing programs give every file the same.
 */
export function untangleDrawing(drawing: Element) {
  const prefix = `drawing${(drawings += 1)}-`
  const elements = [drawing, ...drawing.querySelectorAll('*')]
  const targets = new Map(elements.toReversed().map(element => [element.id, element]))

  for (const element of elements)
    for (const attribute of element.attributes) {
      const { name, value } = attribute
      if (name === 'id') attribute.value = prefix + value
      else if (name.endsWith('href')) attribute.value = value.replace('#', `#${prefix}`)
      else if (value.includes('('))
        attribute.value = value.replaceAll(REFERENCE, (_reference, id: string) => {
          const target = targets.get(id)
          return target && mayUse(element, target) ? `url(#${prefix}${id})` : 'none'
        })
    }
}
