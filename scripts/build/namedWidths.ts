import type { Plugin } from 'vite'
import { WINDOW_WIDTHS } from '../../src/config/windowWidths.ts'

/** Puts the numbers in place of the names that media queries have for window widths. */
export const namedWidths = (): Plugin => ({
  name: 'named-widths',
  enforce: 'pre',
  transform: {
    filter: { id: /\.css$/, code: /@media/ },
    handler: code =>
      code.replaceAll(/@media[^{]+/g, query =>
        Object.entries(WINDOW_WIDTHS).reduce(
          (result, [name, width]) => result.replaceAll(`--${name}`, `${width}px`),
          query,
        ),
      ),
  },
})
