/** SVG for things that several scenes contain. */

export const backdrop = (top: string, bottom = top) => `
  <linearGradient id="backdrop" x2="0" y2="1">
    <stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/>
  </linearGradient>
  <rect width="480" height="270" fill="url(#backdrop)"/>`

/** The lower part of the picture: a floor, a table or a lawn. */
export const ground = (colour: string, height = 60) =>
  `<rect y="${270 - height}" width="480" height="${height}" fill="${colour}"/>`

/**
 * The faint halo of radius 34 comes first so that the solid disc of radius 22 stays bright on top
 * of it. Both share the centre that is passed in.
 */
export const sun = (x: number, y: number, colour = '#ffd35c') =>
  `<circle cx="${x}" cy="${y}" r="34" fill="${colour}" opacity=".3"/><circle cx="${x}" cy="${y}" r="22" fill="${colour}"/>`

/**
 * The point (x, y) is the foot of the trunk, and the tree grows upwards from there. Scaling
 * happens around that foot, so a tree of another size still stands on the same spot. With y 224
 * and size 1.2, the centre of the crown is at 224 - 56 * 1.2 = 156.8.
 */
export const tree = (x: number, y: number, size = 1, crown = '#4f9a5f') => `
  <g transform="translate(${x} ${y}) scale(${size})">
    <path d="M-4 0V-40h8V0z" fill="#8a5a3c"/><circle cy="-56" r="30" fill="${crown}"/>
    <circle cx="-8" cy="-62" r="17" fill="#fff" opacity=".18"/>
  </g>`

/** Rows of equal windows. */
export const windows = (
  [x, y]: [number, number],
  [columns, rows]: [number, number],
  [width, height]: [number, number],
  colour = '#ffeebb',
) =>
  Array.from({ length: columns * rows }, (_, index) => {
    // Windows are numbered row by row. With 4 columns, index 5 is in column 1 of row 1, counted
    // from 0. A step of 1.7 widths leaves a gap of 0.7 widths.
    const left = x + (index % columns) * width * 1.7
    // The row only advances after a full set of columns. A step of 1.6 heights leaves a gap of 0.6
    // heights.
    const top = y + Math.floor(index / columns) * height * 1.6
    return `<rect x="${left}" y="${top}" width="${width}" height="${height}" rx="1.5" fill="${colour}"/>`
  }).join('')

/**
 * The point (x, y) is the lower end of the middle wisp, and the other two stand 24 units to either
 * side. They rise 52 units from y, so pass a y near the rim of the vessel. Scenes put the steam
 * before the vessel, which then covers any overlap.
 */
export const steam = (x: number, y: number) => `
  <g fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".75">
    <path d="M${x - 24} ${y}q-10-14 0-26t0-26M${x} ${y}q-10-14 0-26t0-26M${x + 24} ${y}q-10-14 0-26t0-26"/>
  </g>`

/** Somebody behind a table or in a row, from the chest up. */
export const person = (x: number, y: number, clothes: string, hair = '#3a2a22', skin = '#e9b98f') => `
  <g transform="translate(${x} ${y})">
    <path d="M-28 46V22Q-28 0 0 0T28 22V46z" fill="${clothes}"/>
    <circle cy="-20" r="19" fill="${skin}"/><path d="M-20-20a20 20 0 0 1 40 0q-18-2-24-10-6 9-16 10z" fill="${hair}"/>
  </g>`
