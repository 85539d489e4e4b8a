import { getLuminance, parseToRgb, rgb } from 'polished'

/** Mixes a fifth of black or white into a colour, channel by channel, rounded down. */
function mixInFifth(channelOfOther: 0 | 255) {
  return (colour: string) => {
    const { red, green, blue } = parseToRgb(colour)
    const mixed = (channel: number) => Math.floor((channelOfOther + 4 * channel) / 5)
    return rgb(mixed(red), mixed(green), mixed(blue))
  }
}

/** Whether a text that came from outside names a colour that shades can be made of. */
export function isColour(text: string) {
  try {
    parseToRgb(text)
    return true
  } catch {
    return false
  }
}

export const adjustToShade = mixInFifth(0)
export const adjustToTint = mixInFifth(255)

/** Whether black text reads best on the colour. */
export const isLight = (colour: string) => getLuminance(colour) > 0.179
