/** Attributes for which browsers draw an element on a layer of its own. */
const LAYERED = ['opacity', 'mask', 'clip-path']
const LAYERS = LAYERED.map(name => `[${name}], [style*="${name}"]`).join()
const MAX_DEPTH = 20

function isTooDeep(element: Element) {
  let layer: Element | null | undefined = element
  for (let depth = 0; layer && depth <= MAX_DEPTH; depth++) layer = layer.parentElement?.closest(LAYERS)
  return Boolean(layer)
}

/** Leaves an SVG few layers in each other, as hundreds of them take seconds to draw. */
export function limitLayers(drawing: Element) {
  const tooDeep = [...drawing.querySelectorAll(LAYERS)].filter(isTooDeep)
  for (const element of tooDeep) for (const name of [...LAYERED, 'style']) element.removeAttribute(name)
}
