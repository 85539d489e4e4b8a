import { Resvg } from '@resvg/resvg-js'
import { ACTIVITIES } from './activities.ts'
import { BUILDINGS } from './buildings.ts'
import { FOOD } from './food.ts'
import { THINGS } from './things.ts'

/** By the words that a subject has to contain. */
const SCENES: Record<string, string> = { ...THINGS, ...BUILDINGS, ...FOOD, ...ACTIVITIES }

const WIDTH = 640

export function findScene(subject: string) {
  const words = Object.keys(SCENES).find(words => subject.toLowerCase().includes(words))
  if (!words) throw new Error(`gateway/shared/photos/ has no scene for a photo of "${subject}"`)
  return SCENES[words]!
}

/** The scene for a subject as an SVG file. Tiles only show the square in its middle. */
export const drawScene = (subject: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 270">${findScene(subject)}</svg>`

export const drawPhoto = (subject: string) =>
  new Resvg(drawScene(subject), {
    fitTo: { mode: 'width', value: WIDTH },
    font: { loadSystemFonts: false },
  })
    .render()
    .asPng()
