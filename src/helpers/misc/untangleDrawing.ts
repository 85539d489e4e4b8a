const GRADIENTS = 'linearGradient, radialGradient'
/** What a drawing defines once and draws wherever something refers to it. */
const REUSED = 'clipPath, marker, mask, pattern'
/** Those of them that parts take over from the group around them. */
const INHERITED = 'marker, pattern'
/** Browsers understand one without its last bracket, too. */
const REFERENCE = /url\(\s*["']?#([^"')]*)["']?\s*\)?/gi

/** Gradients cost nothing; of the others, what is itself drawn again may use none. */
const mayUse = (element: Element, target: Element) =>
  target.matches(GRADIENTS) ||
  !(element.closest(REUSED) || (target.matches(INHERITED) && element.querySelector(REUSED)))

let drawings = 0

/**
 * Ends references that multiply: eight marks that each bear eight others are 16 million after eight steps. The ids that
 * stay are the drawing's own on the page, as tools give all drawings the same.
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
