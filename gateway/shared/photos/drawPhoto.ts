import { createHash } from 'node:crypto'
import { createCanvas } from './canvas.ts'
import { encodePng } from './encodePng.ts'
import { SCENES, type Pick } from './scenes.ts'

const WIDTH = 480
const HEIGHT = 270

/** Draws a scene that fits the words of the subject, with colours and shapes that depend on its letters. */
export function drawPhoto(subject: string) {
  const seed = createHash('sha256').update(subject).digest()
  let position = 0
  const pick: Pick = choices => choices[seed[position++ % seed.length]! % choices.length]!
  const canvas = createCanvas(WIDTH, HEIGHT)
  const scene = SCENES.find(([words]) => words.test(subject))?.[1]
  scene?.(canvas, pick)
  return encodePng(canvas.pixels, WIDTH)
}
