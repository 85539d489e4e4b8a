type Channels = [red: number, green: number, blue: number]

const HEX = /^#(?:[\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i

/** Has the browser convert any CSS colour, to "#1d5d9b" or, if it is translucent, to "rgba(…)". */
function convertInBrowser(text: string) {
  const context = globalThis.document?.createElement('canvas').getContext('2d')
  if (!context || !CSS.supports('color', text)) return undefined
  context.fillStyle = text
  return context.fillStyle
}

function readChannels(text: string): Channels | undefined {
  const colour = HEX.test(text) ? text : convertInBrowser(text)
  if (!colour) return undefined
  if (!colour.startsWith('#'))
    return colour
      .match(/[\d.]+/g)
      ?.slice(0, 3)
      .map(Number) as Channels
  const digits = colour.length < 6 ? colour.replaceAll(/[\da-f]/gi, '$&$&') : colour
  return [1, 3, 5].map(place => Number.parseInt(digits.slice(place, place + 2), 16)) as Channels
}

/** Whether an outside text is a colour from which shades can be derived. */
export const isColour = (text: string) => readChannels(text) !== undefined

const channelsOf = (colour: string) => readChannels(colour) ?? [0, 0, 0]

const write = (channels: number[]) =>
  `#${channels.map(channel => Math.round(channel).toString(16).padStart(2, '0')).join('')}`

/** Changes the lightness, from 0 for black to 1 for white. Hue and saturation stay the same. */
function changeLightness(amount: number, colour: string): Channels {
  const channels = channelsOf(colour).map(channel => channel / 255)
  const [darkest, brightest] = [Math.min(...channels), Math.max(...channels)]
  const lightness = (darkest + brightest) / 2
  const room = Math.min(lightness, 1 - lightness)
  const next = Math.min(1, Math.max(0, lightness + amount))
  const spread = room && Math.min(next, 1 - next) / room
  return channels.map(channel => 255 * (next + (channel - lightness) * spread)) as Channels
}

export const lighten = (amount: number, colour: string) => write(changeLightness(amount, colour))
export const darken = (amount: number, colour: string) => lighten(-amount, colour)

export const withOpacity = (opacity: number, colour: string) =>
  `rgba(${channelsOf(colour).join(',')},${opacity})`

/** Mixes 20% of black or white into a colour. Each channel is rounded down. */
const mixInFifth = (channelOfOther: 0 | 255) => (colour: string) =>
  write(channelsOf(colour).map(channel => Math.floor((channelOfOther + 4 * channel) / 5)))

export const adjustToShade = mixInFifth(0)
export const adjustToTint = mixInFifth(255)

function getLuminance(colour: string) {
  const [red, green, blue] = channelsOf(colour).map(channel => {
    const share = channel / 255
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
  }) as Channels
  return Number((0.2126 * red + 0.7152 * green + 0.0722 * blue).toFixed(3))
}

/** Whether black is the most readable text colour on this background. */
export const isLight = (colour: string) => getLuminance(colour) > 0.179
