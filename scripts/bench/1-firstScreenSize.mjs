/**
 * Adds up the compressed sizes that the visit collected, in kilobytes.
 */
export const name = 'scripts and styles of the first screen, gzip (at most 250)'
export const unit = 'kB'

export const measure = ({ codeSizes }) => codeSizes.reduce((sum, size) => sum + size, 0) / 1000
