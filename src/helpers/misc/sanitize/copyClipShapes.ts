import { MAX_CHARACTERS } from './inlineStyles'
import { OUTLINES } from './removeGiants'
import { words } from './words'

/** What a `use` says of itself. Everything else also holds for the shape. */
const OF_REFERENCE = new Set(words('id href xlink:href x y width height transform'))

const readNumber = (element: Element, name: string) =>
  Number.parseFloat(element.getAttribute(name) ?? '') || 0

function copyShape(shape: Element, use: Element) {
  const copy = shape.cloneNode() as Element
  copy.removeAttribute('id')
  for (const { name, value } of use.attributes)
    if (!OF_REFERENCE.has(name) && !shape.hasAttribute(name)) copy.setAttribute(name, value)
  const shift = `translate(${readNumber(use, 'x')} ${readNumber(use, 'y')})`
  const transforms = [use.getAttribute('transform'), shift, shape.getAttribute('transform')]
  copy.setAttribute('transform', transforms.filter(Boolean).join(' '))
  return copy
}

/**
 * Drawing programs define the shape of a clip elsewhere, and refer to it by a `use`. This puts copies in the place of
 * such references, so that the other checks see what is drawn, and removes all other references.
 */
export function copyClipShapes(drawing: Element) {
  const shapes = new Map(
    [...drawing.querySelectorAll(OUTLINES)].toReversed().map(shape => [`#${shape.id}`, shape]),
  )
  let charactersLeft = MAX_CHARACTERS
  for (const use of drawing.querySelectorAll('use')) {
    const shape = shapes.get(use.getAttribute('href') ?? use.getAttribute('xlink:href') ?? '')
    if (shape && use.matches('clipPath > *') && charactersLeft > 0) {
      const copy = copyShape(shape, use)
      charactersLeft -= copy.outerHTML.length
      use.replaceWith(copy)
    } else use.remove()
  }
}
