/*
 * Draws a landscape with houses as a PNG, from nothing but a subject text. The text is hashed, the
 * bytes of the hash choose colours and shapes, and the encoder asks the scene for the colour of
 * each pixel, row by row. The same subject therefore gives the same picture.
 */
import { createHash } from 'node:crypto'
import { crc32, deflateSync } from 'node:zlib'

const WIDTH = 480
const HEIGHT = 270

type Colour = [red: number, green: number, blue: number]

const mix = ([red, green, blue]: Colour, to: Colour, share: number): Colour => [
  red + (to[0] - red) * share,
  green + (to[1] - green) * share,
  blue + (to[2] - blue) * share,
]

const eachColumn = (measure: (x: number) => number) => Array.from({ length: WIDTH }, (_, x) => measure(x))

/** Houses before hills under a wide sky; the seed decides their shapes and the time of day. */
function createScene(seed: Buffer) {
  // Turns a seed byte into a number from 0 to 1. The hash has 32 bytes, so an index must stay
  // below 32; the highest used here is 20.
  const pick = (index: number) => seed[index]! / 255
  const dusk: Colour = [230 + 20 * pick(0), 170 + 50 * pick(1), 140 + 80 * pick(2)]
  const sky: Colour = [90 + 60 * pick(3), 150 + 40 * pick(4), 210]
  const hills: Colour = [70 + 40 * pick(5), 120 + 30 * pick(6), 100]
  const walls: Colour = [70 + 90 * pick(7), 75 + 60 * pick(8), 90 + 50 * pick(9)]
  const glass: Colour = [250, 225, 160]

  const ridges = eachColumn(x => 165 + 18 * Math.sin(x / 70 + 6 * pick(10)) + 9 * Math.sin(x / 23))
  const roofs = eachColumn(x => {
    const house = Math.floor(x / 60)
    // One plot in four stays empty: a roof at `HEIGHT` lies below the last row, so no pixel is
    // under it. Other roofs lie between 88 and 176 in steps of 22, the height of a window row: a
    // byte of 128 gives 88 + 22 * 2 = 132.
    return house % 4 === Math.floor(4 * pick(20)) ? HEIGHT : 88 + 22 * Math.round(4 * pick(11 + (house % 8)))
  })
  const isWindow = (x: number, y: number) => x % 20 > 7 && x % 20 < 15 && y % 22 > 8 && y % 22 < 18

  return (x: number, y: number): Colour => {
    if (y > roofs[x]! && y < 240) return isWindow(x, y) ? glass : walls
    if (y > ridges[x]!) return mix(hills, [50, 90, 60], (y - 150) / 120)
    return mix(sky, dusk, y / 190)
  }
}

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data])
  const length = Buffer.alloc(4)
  const checksum = Buffer.alloc(4)
  length.writeUInt32BE(data.length)
  // The checksum covers the type and the data, whereas the length counts the data alone; PNG
  // readers reject a chunk that mixes these up.
  checksum.writeUInt32BE(crc32(body))
  return Buffer.concat([length, body, checksum])
}

function encodePng(colourAt: (x: number, y: number) => Colour) {
  // Each row begins with a byte that names its filter: none.
  const rows = Buffer.alloc(HEIGHT * (1 + 3 * WIDTH))
  let end = 0
  for (let y = 0; y < HEIGHT; y++) {
    end++
    for (let x = 0; x < WIDTH; x++) for (const value of colourAt(x, y)) rows[end++] = value
  }
  const header = Buffer.alloc(13)
  header.writeUInt32BE(WIDTH, 0)
  header.writeUInt32BE(HEIGHT, 4)
  // Eight bits per channel and colour type 2, which is RGB without transparency. The last three
  // bytes stay zero: standard compression and filtering, no interlacing.
  header.set([8, 2], 8)
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

export const drawPhoto = (subject: string) =>
  encodePng(createScene(createHash('sha256').update(subject).digest()))
