import type { Plugin } from 'vite'

/** Leaves out the square half of the flags, which no screen shows. */
export const wideFlags = (): Plugin => ({
  name: 'wide-flags',
  enforce: 'pre',
  transform: {
    filter: { id: /flag-icons\.min\.css$/ },
    handler: code => code.replaceAll(/\.fi-[\w-]+\.fis\{[^}]*\}/g, ''),
  },
})
