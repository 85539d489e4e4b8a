/**
 * Passes on the time already taken while the page was opened.
 */
export const name = 'first useful screen (at most 1500)'
export const unit = 'ms'

export const measure = ({ usefulAfter }) => usefulAfter
