import type { Plugin } from 'vite'

const DISPLAY_NAMES = /^\w+\.displayName = "[^"]*";$/gm
const COMPONENT_CALLS = /^(var \w+ = )(?=React\d*\.(?:forwardRef|createContext|memo)\()/gm

/**
 * Lets the bundler tree-shake the router. Its components for forms, prefetching and scrolling are created by calls and
 * then get a `displayName`, which both count as side effects: the calls are marked as pure, and the names removed.
 */
export const leanRouter = (): Plugin => ({
  name: 'lean-router',
  apply: 'build',
  transform: {
    filter: { id: /react-router\/dist\/.*chunk-.*\.mjs$/, code: /\.displayName = / },
    handler: code => ({
      code: code.replaceAll(DISPLAY_NAMES, '').replaceAll(COMPONENT_CALLS, '$1/* @__PURE__ */ '),
      map: null,
    }),
  },
})
