export const AMBER = '#f3a728'

/** Each brand's logo on a grid of 512: its initial, drawn as a line, and the centre of an accent dot. */
export const BRANDS = {
  Kestra: { ground: '#283897', line: 'M166 132v248M340 132 226 256l114 124', dot: [362, 256] },
  Pelio: { ground: '#0f7b83', line: 'M174 380V132h90a76 76 0 0 1 0 152h-34', dot: [334, 376] },
  Lumora: { ground: '#6b2d73', line: 'M182 132v208a40 40 0 0 0 40 40h118', dot: [316, 170] },
}

export const LINE_WIDTH = 58
export const DOT_RADIUS = 36

const sign = ({ line, dot: [x, y] }, colour, accent) =>
  `<path d="${line}" fill="none" stroke="${colour}" stroke-width="${LINE_WIDTH}" stroke-linecap="round" stroke-linejoin="round"/><circle cx="${x}" cy="${y}" r="${DOT_RADIUS}" fill="${accent}"/>`

const svg = content => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512">${content}</svg>`

/** The logo on its background, whose corners are rounded by `radius`. */
export const mark = (brand, radius) =>
  svg(`<rect width="512" height="512" rx="${radius}" fill="${brand.ground}"/>${sign(brand, '#fff', AMBER)}`)

/** The logo in one colour, for use as a mask. */
export const outline = brand => svg(sign(brand, '#000', '#000'))

/** A phone that shows the brand's logo. */
export const phoneWithMark = brand =>
  svg(`
    <circle cx="256" cy="256" r="236" fill="${brand.ground}" opacity=".14"/>
    <rect x="146" y="46" width="220" height="420" rx="40" fill="#131a47"/>
    <rect x="160" y="66" width="192" height="380" rx="24" fill="#fff"/>
    <rect x="228" y="53" width="56" height="6" rx="3" fill="#7a88db"/>
    <svg x="196" y="150" width="120" height="120" viewBox="0 0 512 512">${mark(brand, 112)}</svg>
    <rect x="200" y="300" width="112" height="14" rx="7" fill="#cbd0f1"/>
    <rect x="190" y="346" width="132" height="40" rx="20" fill="${brand.ground}"/>`)
