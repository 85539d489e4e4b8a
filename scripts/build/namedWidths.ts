import type { Plugin } from 'vite'
import { DEFAULT_FONT_SIZE, WINDOW_WIDTHS } from '../../src/config/windowWidths.ts'

/**
 * Replaces the names of window widths in media queries, where CSS allows no variables, and turns pixels into `rem`:
 * a larger font size in the browser's settings gets the layout of a smaller window.
 */
export const namedWidths = (): Plugin => ({
  name: 'named-widths',
  enforce: 'pre',
  transform: {
    filter: { id: /\.css$/, code: /@(?:media|container)/ },
    handler: code =>
      code.replaceAll(/@(?:media|container)[^{]+/g, query =>
        Object.entries(WINDOW_WIDTHS)
          .reduce((result, [name, width]) => result.replaceAll(`--${name}`, `${width}px`), query)
          .replaceAll(/([\d.]+)px/g, (_, pixels: string) => `${Number(pixels) / DEFAULT_FONT_SIZE}rem`),
      ),
  },
})
