/**
 * Computes an MD5 digest in plain 32-bit arithmetic. The text becomes padded blocks of 16 words,
 * and each block is mixed into a shared state of four words, in order, as every block starts from
 * the result of the one before.
 */
const SHIFTS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
] as const
/**
 * Values from 2 ** 31 up wrap to negative numbers, which keeps their 32 bits.
 */
const SINES = Int32Array.from({ length: 64 }, (_, step) => Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32))

const rotateLeft = (value: number, bits: number) => (value << bits) | (value >>> (32 - bits))

type Round = (b: number, c: number, d: number, step: number) => [mixed: number, word: number]

/** For each round: how it mixes the state, and which word of the block a step reads. */
const ROUNDS: Round[] = [
  (b, c, d, step) => [(b & c) | (~b & d), step],
  (b, c, d, step) => [(d & b) | (~d & c), (5 * step + 1) % 16],
  (b, c, d, step) => [b ^ c ^ d, (3 * step + 5) % 16],
  (b, c, d, step) => [c ^ (b | ~d), (7 * step) % 16],
]

/**
 * Padding needs at least 9 bytes: the 0x80 mark and the 8-byte length in bits. So 55 bytes of text
 * fit one block of 64, but 56 need two.
 */
function toPaddedWords(text: string) {
  const bytes = new TextEncoder().encode(text)
  const view = new DataView(new ArrayBuffer(Math.ceil((bytes.length + 9) / 64) * 64))
  bytes.forEach((byte, index) => view.setUint8(index, byte))
  view.setUint8(bytes.length, 0x80)
  view.setBigUint64(view.byteLength - 8, BigInt(bytes.length * 8), true)
  return Int32Array.from({ length: view.byteLength / 4 }, (_, index) => view.getInt32(index * 4, true))
}

function digestBlock(state: Int32Array, words: Int32Array) {
  let [a, b, c, d] = state as unknown as [number, number, number, number]
  for (let step = 0; step < 64; step++) {
    // Step 17, for example, is in round 1, reads word (5 * 17 + 1) % 16 = 6 and rotates by 9.
    const round = step >> 4
    const [mixed, word] = ROUNDS[round]!(b, c, d, step)
    const sum = (a + mixed + SINES[step]! + words[word]!) | 0
    ;[a, d, c, b] = [d, c, b, (b + rotateLeft(sum, SHIFTS[round]![step % 4]!)) | 0]
  }
  // These sums may exceed 32 bits; storing them in the `Int32Array` wraps them.
  return [a, b, c, d].map((value, index) => value + state[index]!)
}

/** The digest as 32 lower-case hexadecimal digits. Only for short keys: MD5 is not secure. */
export function md5(text: string) {
  const words = toPaddedWords(text)
  const state = Int32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476)
  for (let start = 0; start < words.length; start += 16)
    state.set(digestBlock(state, words.subarray(start, start + 16)))
  return Array.from(new Uint8Array(state.buffer), byte => byte.toString(16).padStart(2, '0')).join('')
}
