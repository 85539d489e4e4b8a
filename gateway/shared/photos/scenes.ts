/*
 * Draws simple pictures from lines, boxes, discs and rings, and chooses among them by the words of
 * a subject. SCENES at the end is tried from top to bottom, so its order decides: "garden kitchen"
 * gets the plate because that row precedes the garden. The last pattern accepts any character,
 * which makes the houses the fallback for other subjects, though an empty one matches nothing. A
 * scene paints from back to front and uses pick for colours and positions, so subjects that share
 * a scene can still look different. Scenes take the canvas functions out of their object, so these
 * must work without "this".
 */
import type { Canvas } from './canvas.ts'

/** Returns one of the choices, which is always the same for the same subject. */
export type Pick = <Choice>(choices: Choice[]) => Choice

/** The canvas has 480 by 270 pixels; tiles only show the square in the middle. */
export type Scene = (canvas: Canvas, pick: Pick) => void

/**
 * Colours for the pieces on the plate.
 */
const FOOD = ['#f2a516', '#e4572e', '#5a9a3c', '#f3d36b', '#b5382a', '#8fbf5a', '#f08a24']

const plate: Scene = ({ ground, line, disc, box }, pick) => {
  const table = pick(['#cfdfea', '#eeddaf', '#f2d3c8', '#cfe3d3', '#e6c79c'])
  ground(table, table)
  for (const x of [128, 140, 152]) line(x, 70, x, 112, 5, '#7d93a8')
  line(140, 112, 140, 205, 7, '#7d93a8')
  line(128, 112, 152, 112, 6, '#7d93a8')
  line(342, 70, 342, 205, 7, '#7d93a8')
  box(338, 66, 14, 76, '#7d93a8', 7)
  // Same radius as the plate but 3 to the right and 6 lower, so a thin edge shows as a shadow. It
  // has to be drawn before the plate.
  disc(243, 141, 88, pick(['#b9c8d3', '#c9bfa2']))
  disc(240, 135, 88, '#ffffff')
  disc(240, 135, 66, '#eef2f5')
  // Both picks use the same list, so the two main colours may turn out equal.
  const [first, second] = [pick(FOOD), pick(FOOD)]
  for (let index = 0; index < 14; index++) {
    // Lays the pieces out in a spiral. A turn of 2.4 radians is about 137.5 degrees, the golden
    // angle, which keeps pieces from lining up, and the square root spreads them evenly. The first
    // piece lies in the centre. The last has a reach of 13 * √13 ≈ 46.9, and with its radius of 15
    // it ends at about 62, inside the inner disc of 66.
    const [angle, reach] = [index * 2.4, 13 * Math.sqrt(index)]
    // Pieces take the first colour, the second and a freshly picked one in turn. The array is
    // built before it is indexed, so pick runs for each piece, even where its result is not used.
    const colour = [first, second, pick(FOOD)][index % 3]!
    disc(240 + reach * Math.cos(angle), 135 + reach * Math.sin(angle), 15, colour)
  }
}

const garden: Scene = ({ ground, disc, line, box }, pick) => {
  // The type argument keeps each choice a pair. Without it the choices would be inferred as string
  // arrays, which TypeScript does not let you spread into two fixed parameters.
  ground(
    ...pick<[string, string]>([
      ['#8ccbee', '#d9f0f7'],
      ['#b3c4f2', '#f6e3ea'],
      ['#9adbd6', '#eef7dc'],
    ]),
  )
  disc(pick([170, 200, 300]), 62, 26, '#fbd45c')
  // The centres of both hills lie below the canvas, so just their tops show: 420 - 240 and 430 -
  // 250 both give y 180.
  disc(90, 420, 240, '#9ccf7d')
  disc(400, 430, 250, '#85c069')
  box(0, 222, 480, 48, '#73b158')
  const crown = pick(['#4f9a55', '#5da64a', '#3f8f6a'])
  for (const [x, size] of [
    [62, 30],
    [152, 34],
    [240, 26],
    [326, 36],
    [426, 30],
  ] as const) {
    // The trunk starts below the edge of the lawn at y 222 and ends inside the crown. Even the
    // smallest crown reaches down to 176 + 26 = 202, past the trunk's end at 190.
    line(x, 232, x, 190, 8, '#8a5a3c')
    disc(x, 176, size, crown)
    // A lighter patch up and to the left. Its offset and radius follow the size, so it stays
    // within the crown at the sizes listed above.
    disc(x - size / 4, 170, size * 0.62, '#7cbf68')
  }
}

const houses: Scene = ({ ground, box, disc }, pick) => {
  ground(
    ...pick<[string, string]>([
      ['#7cb8d9', '#dff1f2'],
      ['#8f9fdc', '#f7d9d3'],
      ['#6fb7b2', '#f5ecd0'],
    ]),
  )
  disc(pick([110, 380]), 60, 24, '#ffe9a8')
  const walls = ['#4f7a74', '#a5654a', '#7a5aa6', '#54709c', '#b98a3e']
  // The row starts outside the left edge and ends outside the right one: the last house spans x
  // 466 to 558 on a canvas of 480. If you change the widths, keep their sum large enough to fill
  // the picture.
  let left = -12
  for (const width of [96, 84, 92, 76, 100, 92]) {
    // Houses differ in their top but share the bottom at y 240, which the strip of grass drawn
    // later covers from y 234.
    const top = pick([62, 88, 112, 136])
    box(left, top, width, 240 - top, pick(walls), 3)
    // Higher houses get more rows: a top of 62 gives six, from y 76 to 206, and a top of 136 gives
    // three. The limit of 214 keeps windows of height 15 above the grass, and the limit on x keeps
    // them off the right wall.
    for (let y = top + 14; y < 214; y += 26)
      for (let x = left + 12; x < left + width - 16; x += 22)
        box(x, y, 12, 15, pick(['#fff0bd', '#fff0bd', '#d5e4ea']), 2)
    left += width + 6
  }
  box(0, 234, 480, 36, '#7fa65f')
}

const room: Scene = ({ ground, box, line, disc }, pick) => {
  const wall = pick(['#f0dfe6', '#dfe9ee', '#efe8d6', '#dceadf'])
  ground(wall, wall)
  box(0, 216, 480, 54, '#d8b690')
  box(132, 40, 86, 92, '#ffffff', 4)
  box(139, 47, 34, 78, '#93cbea', 2)
  box(177, 47, 34, 78, '#93cbea', 2)
  box(296, 52, 44, 52, '#ffffff', 3)
  disc(318, 78, 14, pick(['#e98a3a', '#5a9a6c', '#5c7ec4']))
  line(160, 178, 322, 178, 10, '#a66d45')
  for (const x of [172, 310]) line(x, 182, x, 232, 7, '#8a5736')
  box(204, 122, 76, 46, '#2f3f52', 5)
  box(210, 128, 64, 34, pick(['#7cc4d9', '#f0a35e', '#9cc46e']), 2)
  line(242, 168, 242, 174, 8, '#2f3f52')
  box(346, 186, 30, 36, '#d3694a', 5)
  // Three leaves fan out from one point above the middle of the pot, 346 + 15 = 361.
  for (const x of [346, 361, 376]) line(361, 188, x, 152, 12, '#4f9a5f')
}

const workshop: Scene = ({ ground, box, line, ring, disc }, pick) => {
  const wall = pick(['#e9dcc5', '#d6e2e6', '#e5d9e4'])
  ground(wall, wall)
  box(112, 34, 256, 150, '#c79a6b', 8)
  box(120, 42, 240, 134, '#d8b084', 5)
  line(164, 74, 164, 160, 11, '#8a5736')
  box(138, 58, 52, 24, '#5b6b7c', 5)
  ring(240, 76, 14, 10, '#7b8b9c')
  line(240, 92, 240, 160, 12, '#7b8b9c')
  // Cuts the opening of the spanner into the ring. It has to follow the ring and have the same
  // colour as the board behind it.
  box(236, 54, 8, 18, '#d8b084')
  const handle = pick(['#d9482f', '#2f7fbf', '#e0a021'])
  line(314, 62, 314, 108, 7, '#7b8b9c')
  line(314, 116, 314, 156, 18, handle)
  box(0, 206, 480, 20, '#a66d45')
  box(0, 226, 480, 44, '#875433')
  box(196, 176, 88, 30, handle, 5)
  line(222, 172, 258, 172, 6, '#5b6b7c')
  disc(240, 190, 5, '#ffffff')
}

const bicycle: Scene = ({ ground, box, line, ring, disc }, pick) => {
  const wall = pick(['#fbdcc4', '#d5e8ef', '#dfead0', '#e8dcf0'])
  ground(wall, wall)
  disc(pick([150, 330]), 66, 28, '#ffd76b')
  box(0, 214, 480, 56, '#b9c4c9')
  const frame = pick(['#d9482f', '#2f7fbf', '#2f8f6a'])
  for (const x of [178, 302]) {
    // Each line runs through the hub from rim to rim, so three of them give six spokes. The step
    // of 1.05 radians is about 60 degrees. The tyre is drawn afterwards and covers their ends.
    for (const turn of [0, 1, 2]) {
      const [dx, dy] = [42 * Math.cos(turn * 1.05), 42 * Math.sin(turn * 1.05)]
      line(x - dx, 174 - dy, x + dx, 174 + dy, 1.5, '#8b98a3')
    }
    ring(x, 174, 42, 7, '#2f3f52')
  }
  // Tubes share their end points so that the frame looks joined. Its wheel ends, (178, 174) and
  // (302, 174), must match the centres of the wheels above.
  for (const [x1, y1, x2, y2] of [
    [178, 174, 212, 118],
    [212, 118, 284, 118],
    [284, 118, 232, 174],
    [232, 174, 178, 174],
    [206, 106, 232, 174],
    [278, 98, 302, 174],
  ] as const)
    line(x1, y1, x2, y2, 7, frame)
  line(194, 103, 220, 103, 9, '#2f3f52')
  line(278, 98, 300, 90, 7, '#2f3f52')
  disc(232, 174, 9, '#2f3f52')
}

const meeting: Scene = ({ ground, box, line, disc }, pick) => {
  const wall = pick(['#dbe7f0', '#f1e3d3', '#dcebe0', '#e9e0ef'])
  ground(wall, wall)
  box(172, 26, 136, 82, '#ffffff', 6)
  // Bars grow upwards from a common base at y 98, so the top is 98 minus the height: the tallest
  // starts at y 46.
  for (const [x, height] of [
    [196, 22],
    [220, 38],
    [244, 30],
    [268, 52],
  ] as const)
    box(x, 98 - height, 14, height, pick(['#e98a3a', '#3f8fbf', '#5a9a6c']), 2)
  const clothes = ['#d9482f', '#2f7fbf', '#2f8f6a', '#7a5aa6', '#e0a021']
  for (const x of [142, 208, 274, 340]) {
    box(x - 25, 158, 50, 48, pick(clothes), 20)
    disc(x, 132, 20, pick(['#3a2a22', '#6b4630', '#2b2f3a', '#c9a14a']))
    // The face is smaller than the hair and sits 7 lower, so hair shows above it (from y 112 to
    // 122) but not below. The face must come second.
    disc(x, 139, 17, pick(['#f1c7a3', '#c98d63', '#8a5736', '#e8b58c']))
  }
  // Drawn after the people, so that it hides the lower ends of their bodies at y 206.
  box(84, 198, 312, 22, '#b57c50', 10)
  box(0, 246, 480, 24, '#c9b49c')
  for (const x of [120, 360]) line(x, 220, x, 256, 8, '#8a5736')
}

const map: Scene = ({ ground, box, line, disc }, pick) => {
  ground('#e8ecdf', '#e8ecdf')
  box(pick([30, 300]), 26, 140, 84, '#b9dba4', 14)
  // The river and the roads start and end outside the canvas so that no line ends are visible. The
  // roads come later and therefore cross over the water.
  line(-10, 244, 490, 178, 40, '#a9d3ea')
  for (const x of [96, 216, 352]) line(x, -10, x + 36, 280, 13, '#ffffff')
  for (const y of [66, 148]) line(-10, y, 490, y - 22, 13, '#ffffff')
  line(240, 142, 240, 104, 5, '#a32c22')
  // The head reaches down to y 115 and covers the upper end of the stem, which stops at y 104.
  disc(240, 92, 23, '#d9482f')
  disc(240, 92, 9, '#ffffff')
}

/** The first scene whose words match the subject is drawn. */
export const SCENES: [words: RegExp, scene: Scene][] = [
  [/^map/i, map],
  [/kitchen|grill|canteen|coffee|orangery|bakery|station|market|menu|breakfast|cook/i, plate],
  [/bicycle/i, bicycle],
  [/garden|yoga|calm|sport|river$|waste|gym|wellbeing/i, garden],
  [/radiator|thermostat|tools|repair|lockers|fire/i, workshop],
  [/room|carpet|quiet|workplace|films/i, room],
  [/talk|course|donation|stars|group/i, meeting],
  [/./, houses],
]
