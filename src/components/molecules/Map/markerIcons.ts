/**
 * Draws marker images as SVG text and returns them as data URLs. The exported functions choose
 * pictogram and colours, reading the theme at each call, and share one drawing function.
 */
const PERSON = '<circle cx="24" cy="18" r="6"/><path d="M12 36c1-8 6-11 12-11s11 3 12 11z"/>'
const SHOP_FRONT =
  '<path d="M13 13h22l3 8H10z"/><path d="M10 21a3.5 3.5 0 0 0 7 0 3.5 3.5 0 0 0 7 0 3.5 3.5 0 0 0 7 0 3.5 3.5 0 0 0 7 0"/><path d="M13 25v11h22V25"/><path d="M21 36v-7h6v7"/>'

const getThemeColor = (name: string) =>
  getComputedStyle(document.documentElement).getPropertyValue(`--color-${name}`).trim()

/** Returns the data URL of an image: a square with a pointer below it. */
function drawMarker(shapeColor: string, pictogram: string, pictogramColor: string, pointerRadius = 0) {
  // The pointer is an 8 by 8 square turned by 45 degrees. Its lowest corner is at about 47.66 +
  // 5.66 = 53.3, just inside the height of 54.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="54" viewBox="0 0 48 54">
<g fill="${shapeColor}"><rect width="48" height="48" rx="8"/>
<rect x="18" y="47.6567" width="8" height="8" rx="${pointerRadius}" transform="rotate(-45 18 47.6567)"/></g>
<g fill="none" stroke="${pictogramColor}" stroke-width="1.5" stroke-linejoin="round">${pictogram}</g></svg>`
  // `btoa` throws on characters beyond Latin-1, so pictograms and colours have to keep to those.
  return `data:image/svg+xml;charset=UTF-8;base64,${btoa(svg)}`
}

// Functions instead of constants, because the colours depend on the site's theme.
export const getUserMarkerIcon = () => drawMarker(getThemeColor('tertiary'), PERSON, getThemeColor('primary'))

export const getActiveSiteMarkerIcon = () => drawMarker(getThemeColor('primary'), SHOP_FRONT, '#fff')

/**
 * A radius of 4 is half the pointer's side, which makes it a circle instead of a tip.
 */
export const getSiteMarkerIcon = () =>
  drawMarker(getThemeColor('primary-ultralight'), SHOP_FRONT, getThemeColor('primary'), 4)
