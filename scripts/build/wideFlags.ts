import type { Plugin } from 'vite'

/** Removes the square variants of the flag icons, which no screen uses, from the build. */
export const wideFlags = (): Plugin => ({
  name: 'wide-flags',
  enforce: 'pre',
  transform: {
    filter: { id: /flag-icons\.min\.css$/ },
    handler: code => code.replaceAll(/\.fi-[\w-]+\.fis\{[^}]*\}/g, ''),
  },
})
