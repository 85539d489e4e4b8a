/**
 * Draws a town as SVG text, with the same hills and buildings at every time of day. `hero` takes
 * the colours, the light, the clouds and the share of lit windows from `TIMES` and puts the layers
 * together from back to front: sky, stars, light, clouds, far hills, buildings, near hills.
 * Windows and stars get their variety from `scatter`, so a new run gives the same picture.
 */
const HILLS = [
  'M0 380C200 300 380 330 560 360s360 10 520-40 260-40 360 0v240H0z',
  'M0 450c220-60 420-50 640-20s420 40 800-30v160H0z',
]

/** The skyline: left edge, width and height of each building. */
const BUILDINGS = [
  [610, 90, 150],
  [690, 70, 210],
  [790, 110, 270],
  [890, 80, 180],
  [1010, 100, 240],
  [1100, 70, 160],
  [1210, 110, 200],
]

/**
 * The keys are both the argument of `hero` and a part of the file names. `clouds` is an opacity,
 * `lit` the share of windows with light, and the first of the `hills` colours is for the far ones.
 */
const TIMES = {
  'good-morning': {
    sky: ['#8fc1ee', '#ffe3c2'],
    light: { x: 1000, y: 215, r: 78, colour: '#fff1c9' },
    town: '#5d74bd',
    hills: ['#7fae9f', '#4f8f7c'],
    clouds: 0.75,
    lit: 0.15,
  },
  'good-afternoon': {
    sky: ['#3f92dc', '#c4e4fa'],
    light: { x: 985, y: 105, r: 62, colour: '#ffe58a' },
    town: '#3d5cae',
    hills: ['#58b184', '#2f8a62'],
    clouds: 0.9,
    lit: 0.1,
  },
  'good-evening-before-midnight': {
    sky: ['#34306f', '#f0a071'],
    light: { x: 980, y: 270, r: 84, colour: '#ffd08a' },
    town: '#2a2a63',
    hills: ['#3c3a6e', '#23244f'],
    clouds: 0.25,
    lit: 0.6,
  },
  'good-evening-after_midnight': {
    sky: ['#0b1033', '#2c3f85'],
    light: { x: 985, y: 105, r: 46, colour: '#f4f1dc' },
    town: '#141a45',
    hills: ['#1b2556', '#0f1638'],
    clouds: 0.08,
    lit: 0.25,
    stars: true,
  },
}

export const DAY_TIMES = Object.keys(TIMES)

const cloud = (x, y, scale, opacity) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" fill="#fff" opacity="${opacity}" d="M18 44a18 18 0 0 1-1-36 27 27 0 0 1 51-2 19 19 0 0 1 12 38z"/>`

/** A pseudo-random number between 0 and 1, which is the same at every run. */
const scatter = index => Math.abs(Math.sin(index * 12.9898) * 43758.5453) % 1

/**
 * The offsets 400 and 90 give the height and the radius numbers of their own. With the bare index
 * for all three, the stars would lie along one line.
 */
const star = (_, index) =>
  `<circle cx="${scatter(index) * 1440}" cy="${scatter(index + 400) * 280}" r="${1 + scatter(index + 90) * 1.6}" fill="#fff" opacity=".8"/>`

function building([x, width, height], number, { town, lit }) {
  // The first building is 150 high, so its top is at 290 and its windows start at 306, 330, 354
  // and 378. The walls go down to 480, where the near hills cover their lower edge.
  const top = 440 - height
  const windows = []
  for (let y = top + 16; y < 400; y += 24)
    for (let column = x + 12; column < x + width - 12; column += 18) {
      // The time of day is not part of the seed, so a window that is lit at a share of 0.1 is also
      // lit at 0.6.
      const isLit = scatter(number * 131 + y * 17 + column * 29) < lit
      windows.push(
        `<rect x="${column}" y="${y}" width="8" height="12" rx="2" fill="${isLit ? '#ffdf94' : '#fff'}" opacity="${isLit ? 0.95 : 0.16}"/>`,
      )
    }
  // The white film on buildings with an even number sets neighbours apart where they overlap, as
  // the first two do between 690 and 700.
  return `<rect x="${x}" y="${top}" width="${width}" height="${height + 40}" rx="6" fill="${town}"/><rect x="${x}" y="${top}" width="${width}" height="${height + 40}" rx="6" fill="#fff" opacity="${number % 2 ? 0 : 0.12}"/>${windows.join('')}`
}

/** A town at a time of day. Its left side is plain, because the greeting is shown there. */
export function hero(name) {
  // A name that is not in `DAY_TIMES` gives undefined here, and the next line throws.
  const time = TIMES[name]
  const { sky, light, hills, clouds, stars } = time
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1440 560">
    <linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".8" stop-color="${sky[1]}"/></linearGradient>
    <rect width="1440" height="560" fill="url(#sky)"/>
    ${stars ? Array.from({ length: 70 }, star).join('') : ''}
    <circle cx="${light.x}" cy="${light.y}" r="${light.r * 1.7}" fill="${light.colour}" opacity=".22"/>
    <circle cx="${light.x}" cy="${light.y}" r="${light.r}" fill="${light.colour}"/>
    ${cloud(420, 90, 1.8, clouds)}${cloud(760, 60, 1.3, clouds)}${cloud(1230, 130, 2, clouds)}
    <path d="${HILLS[0]}" fill="${hills[0]}"/>
    ${BUILDINGS.map((shape, number) => building(shape, number, time)).join('')}
    <path d="${HILLS[1]}" fill="${hills[1]}"/>
  </svg>`
}
