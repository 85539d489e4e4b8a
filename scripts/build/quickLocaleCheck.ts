import type { Plugin } from 'vite'

const SLOW = /Intl\.DateTimeFormat\.supportedLocalesOf\(\[\s*locale\s*\]\)/
const QUICK = 'Intl.getCanonicalLocales(locale)'

/**
 * The controls' library checks the browser's language as it loads. Its way sets up every date format of the engine,
 * which keeps a phone's first screen waiting for 100 ms; this one refuses the same languages.
 */
export const quickLocaleCheck = (): Plugin => ({
  name: 'quick-locale-check',
  apply: 'build',
  transform: {
    filter: { id: /react-aria\/.*useDefaultLocale/ },
    handler(code) {
      if (!SLOW.test(code)) this.error('The slow check is gone from react-aria, and this plugin can go, too.')
      return { code: code.replace(SLOW, QUICK), map: null }
    },
  },
})
