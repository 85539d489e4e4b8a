import type { Plugin } from 'vite'

interface Edit {
  file: RegExp
  search: RegExp
  replacement: string
}

const FONT = /open-sans\/\d+\.css$/
const ROUTER = /react-router\/dist\/.*chunk-.*\.mjs$/

/** What packages cost that no screen needs, and how it goes. */
const EDITS: Edit[] = [
  // The router's forms, prefetching and scrolling are 7 kB of the first screen that nothing uses. The bundler keeps
  // them because they are made by calls, and named afterwards: both count as side effects.
  { file: ROUTER, search: /^\w+\.displayName = "[^"]*";$/gm, replacement: '' },
  {
    file: ROUTER,
    search: /^(var \w+ = )(?=React\d*\.(?:forwardRef|createContext|memo)\()/gm,
    replacement: '$1/* @__PURE__ */ ',
  },
  // The square flags: 3 kB of the login's style sheet and 270 files of the build.
  { file: /flag-icons\.min\.css$/, search: /\.fi-[\w-]+\.fis\{[^}]*\}/g, replacement: '' },
  // The font's mathematical alphabets, and each font once more for browsers from before 2016: 1.2 kB of the first style
  // sheet and 24 files of the build.
  { file: FONT, search: /@font-face \{[^}]*-(?:math|symbols)-[^}]*\}/g, replacement: '' },
  { file: FONT, search: /, url\([^)]*\.woff\) format\('woff'\)/g, replacement: '' },
  // The check of the browser's language initialises every date format of the engine, which delays a phone's first
  // screen by 100 ms. The quick call rejects the same languages.
  {
    file: /react-aria\/.*useDefaultLocale/,
    search: /Intl\.DateTimeFormat\.supportedLocalesOf\(\[\s*locale\s*\]\)/g,
    replacement: 'Intl.getCanonicalLocales(locale)',
  },
  // Asking the engine for a language's direction initialises much of its locale data, which takes a phone 35 ms. The
  // package's own table, which it has for older browsers, gives every language of the client the same direction.
  { file: /react-aria\/.*i18n\/utils/, search: /if \(Intl\.Locale\)/g, replacement: 'if (false)' },
]

/** Edits the code of packages. An edit that no longer finds its place fails the build, and has to be adapted or go. */
export function packageEdits(): Plugin {
  const unused = new Set(EDITS)
  return {
    name: 'package-edits',
    apply: 'build',
    enforce: 'pre',
    transform: {
      filter: { id: EDITS.map(({ file }) => file) },
      handler(code, id) {
        const edits = EDITS.filter(({ file, search }) => file.test(id) && code.search(search) >= 0)
        for (const edit of edits) unused.delete(edit)
        return {
          code: edits.reduce((text, edit) => text.replace(edit.search, edit.replacement), code),
          map: null,
        }
      },
    },
    buildEnd(error) {
      const [edit] = unused
      if (edit && !error) this.error(`No package has what packageEdits.ts replaces: ${String(edit.search)}`)
    },
  }
}
