/**
 * Draws lines, discs, rings and boxes into an array of RGB bytes. Each shape is described by a
 * distance function, and `fill` turns the distance into the share of the colour that a pixel
 * takes. Shapes blend with what is already there, so later calls lie on top; `ground` overwrites
 * all pixels and has to come first.
 */
const clamp = (value: number, from: number, to: number) => Math.min(to, Math.max(from, value))

function readColour(colour: string) {
  // The number holds one byte per channel: '#1D5D9B' gives 29, 93 and 155.
  const value = Number.parseInt(colour.slice(1), 16)
  return [value >> 16, (value >> 8) & 255, value & 255] as const
}

/** Draws simple shapes with smooth edges. Colours have the form "#rrggbb". */
export function createCanvas(width: number, height: number) {
  const pixels = new Uint8ClampedArray(3 * width * height)

  /** Fills a shape. `distance` returns how far a point is outside of it, and a negative number inside. */
  function fill(
    [left, top, right, bottom]: [number, number, number, number],
    colour: string,
    distance: (x: number, y: number) => number,
  ) {
    const channels = readColour(colour)
    for (let y = Math.max(0, Math.floor(top)); y < Math.min(height, bottom); y++)
      for (let x = Math.max(0, Math.floor(left)); x < Math.min(width, right); x++) {
        // Measures from the centre of the pixel. A centre right on the edge takes half of the
        // colour, and one half a pixel further in takes all of it, which makes the edge smooth.
        const share = clamp(0.5 - distance(x + 0.5, y + 0.5), 0, 1)
        if (share === 0) continue
        const start = 3 * (y * width + x)
        for (let index = 0; index < 3; index++)
          pixels[start + index]! += (channels[index]! - pixels[start + index]!) * share
      }
  }

  function line(x1: number, y1: number, x2: number, y2: number, thickness: number, colour: string) {
    const [dx, dy, radius] = [x2 - x1, y2 - y1, thickness / 2]
    // A line without length, which is how `disc` draws, would divide zero by zero; with 1 instead,
    // the distance is simply that from the point.
    const lengthSquared = dx * dx + dy * dy || 1
    const box = [
      Math.min(x1, x2) - radius - 1,
      Math.min(y1, y2) - radius - 1,
      Math.max(x1, x2) + radius + 1,
      Math.max(y1, y2) + radius + 1,
    ] as [number, number, number, number]
    fill(box, colour, (x, y) => {
      const share = clamp(((x - x1) * dx + (y - y1) * dy) / lengthSquared, 0, 1)
      return Math.hypot(x - x1 - share * dx, y - y1 - share * dy) - radius
    })
  }

  return {
    pixels,
    line,

    /** A background with a gradient from top to bottom. */
    ground: (top: string, bottom: string) => {
      const [from, to] = [readColour(top), readColour(bottom)]
      for (let y = 0; y < height; y++) {
        const row = from.map((channel, index) => channel + ((to[index]! - channel) * y) / height)
        for (let x = 0; x < width; x++) pixels.set(row, 3 * (y * width + x))
      }
    },

    disc: (x: number, y: number, radius: number, colour: string) => {
      line(x, y, x, y, 2 * radius, colour)
    },

    ring: (centreX: number, centreY: number, radius: number, thickness: number, colour: string) => {
      const reach = radius + thickness
      fill(
        [centreX - reach, centreY - reach, centreX + reach, centreY + reach],
        colour,
        (x, y) => Math.abs(Math.hypot(x - centreX, y - centreY) - radius) - thickness / 2,
      )
    },

    box: (x: number, y: number, boxWidth: number, boxHeight: number, colour: string, radius = 0) => {
      // The radius is taken off here and added back by the distance, which rounds the corners. It
      // must not exceed half of the shorter side.
      const [halfWidth, halfHeight] = [boxWidth / 2 - radius, boxHeight / 2 - radius]
      const [centreX, centreY] = [x + boxWidth / 2, y + boxHeight / 2]
      fill([x - 1, y - 1, x + boxWidth + 1, y + boxHeight + 1], colour, (pointX, pointY) => {
        const besideX = Math.abs(pointX - centreX) - halfWidth
        const besideY = Math.abs(pointY - centreY) - halfHeight
        const outside = Math.hypot(Math.max(besideX, 0), Math.max(besideY, 0))
        // Outside the inner box the first term counts, inside it the second. For a 20 by 10 box
        // with radius 2, the centre gives 0 - 3 - 2 = -5, its distance to the nearest edge.
        return outside + Math.min(Math.max(besideX, besideY), 0) - radius
      })
    },
  }
}

export type Canvas = ReturnType<typeof createCanvas>
