/** The theme colours that parts of an illustration may follow. */
export type Tone =
  | 'primary_default'
  | 'primary'
  | 'primary-light'
  | 'primary-lighter'
  | 'primary-lightest'
  | 'primary-ultralight'
  | 'secondary'
  | 'tertiary'
  | 'skin'

export const tone = (name: Tone) => `illustration_${name}`

export interface Place {
  x: number
  y: number
  scale?: number
  turn?: number
}

export const place = ({ x, y, scale = 1, turn = 0 }: Place) =>
  `translate(${x} ${y}) scale(${scale}) rotate(${turn})`
