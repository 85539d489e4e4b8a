import type { Plugin } from 'vite'
import { BREAKPOINTS, DEFAULT_FONT_SIZE } from '../../src/config/constants.ts'

const widths = new Map(Object.entries(BREAKPOINTS).map(([name, width]) => [name.toLowerCase(), width]))

/**
 * Replaces the names of breakpoints in media queries, where CSS allows no variables, and turns pixels into `rem`: a
 * larger font size in the browser's settings gets the layout of a smaller window.
 */
export const namedWidths = (): Plugin => ({
  name: 'named-widths',
  enforce: 'pre',
  transform: {
    filter: { id: /\.css$/, code: /@(?:media|container)/ },
    handler(code) {
      const findWidth = (name: string) => widths.get(name) ?? this.error(`There is no breakpoint --${name}`)
      return code.replaceAll(/@(?:media|container)[^{]+/g, query =>
        query
          .replaceAll(/--(\w+)/g, (_, name: string) => `${findWidth(name)}px`)
          .replaceAll(/([\d.]+)px/g, (_, pixels: string) => `${Number(pixels) / DEFAULT_FONT_SIZE}rem`),
      )
    },
  },
})
