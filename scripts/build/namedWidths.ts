import type { Plugin } from 'vite'
import { WINDOW_WIDTHS } from '../../src/config/windowWidths.ts'

/** Replaces the names of window widths in media queries, where CSS allows no variables: `--desk` becomes its pixels. */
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
