import type { Plugin } from 'vite'

const NAMES = /^\w+\.displayName = "[^"]*";$/gm
const PARTS = /^(var \w+ = )(?=React\d*\.(?:forwardRef|createContext|memo)\()/gm

/**
 * The router's parts for forms, prefetching and scrolling look used to the bundler, as the library calls React for
 * each and names it. Without the names, and with those calls marked as harmless, the parts that we don't use go.
 */
export const leanRouter = (): Plugin => ({
  name: 'lean-router',
  apply: 'build',
  transform: {
    filter: { id: /react-router\/dist\/.*chunk-.*\.mjs$/, code: /\.displayName = / },
    handler: code => ({
      code: code.replaceAll(NAMES, '').replaceAll(PARTS, '$1/* @__PURE__ */ '),
      map: null,
    }),
  },
})
