/** Arcs of less than half a circle. */
const SMALL_ARCS = /(a) (\S+) (\S+) \S+ 0 [01]/gi
const SEGMENTS = /([a-df-z]) ([-+.\de ]+)/gi

/**
 * A path in the browser's own spelling, "M 2 2 a 9 9 0 0 1 4 0.5 H 0", or an empty text if it has an error. Of the
 * properties that take a path, all browsers have this one.
 */
function respell(path: string) {
  const { style } = document.createElement('i')
  style.clipPath = `path("${path.replaceAll(/\s+/g, ' ')}")`
  return style.clipPath.slice('path("'.length, -'")'.length).replace(/^m/, 'M')
}

/**
 * Replaces arcs that are too flat to be told from a line. Browsers draw an arc as a part of its circle, and the whole
 * circle if that part is too short for their precision.
 */
export function straightenArcs(path: string, maxRadius: number) {
  const respelled = respell(path)
  const straightened = respelled.replaceAll(SMALL_ARCS, (arc, command: string, x: string, y: string) =>
    Math.min(Number(x), Number(y)) > maxRadius ? (command === 'a' ? 'l' : 'L') : arc,
  )
  return straightened === respelled ? path : straightened
}

/** How far a path reaches from its first point, wherever that is. Infinite for a text that is no path. */
export function findReach(path: string) {
  const respelled = respell(path)
  const [, x = 0, y = 0] = respelled.split(' ', 3).map(Number)
  const lengths = [...respelled.matchAll(SEGMENTS)].flatMap(([, command = '', values = '']) => {
    const numbers = values.trim().split(' ').map(Number)
    const radii = /a/i.test(command) ? numbers.splice(0, 5).slice(0, 2) : []
    const isRelative = command > 'Z'
    const origin = isRelative ? [0] : command === 'V' ? [y] : [x, y]
    return [...radii, ...numbers.map((value, index) => value - origin[index % origin.length]!)]
  })
  return lengths.reduce((reach, length) => Math.max(reach, Math.abs(length)), respelled ? 0 : Infinity)
}
