/**
 * Packs PNG pictures into one ICO file: a header, an entry for each picture, then the PNG data in
 * the same order.
 */
const HEADER = 6
const ENTRY = 16

/** An icon file that holds square PNG pictures. */
export function ico(pictures) {
  const index = Buffer.alloc(HEADER + ENTRY * pictures.length)
  index.writeUInt16LE(1, 2)
  index.writeUInt16LE(pictures.length, 4)
  // The data begins after the index: for two pictures at 6 + 2 × 16 = 38.
  let offset = index.length
  pictures.forEach(({ size, png }, number) => {
    const entry = HEADER + ENTRY * number
    index.writeUInt8(size, entry)
    index.writeUInt8(size, entry + 1)
    index.writeUInt16LE(1, entry + 4)
    index.writeUInt16LE(32, entry + 6)
    index.writeUInt32LE(png.length, entry + 8)
    index.writeUInt32LE(offset, entry + 12)
    offset += png.length
  })
  return Buffer.concat([index, ...pictures.map(({ png }) => png)])
}
