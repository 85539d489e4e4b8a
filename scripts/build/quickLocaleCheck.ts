import type { Plugin } from 'vite'

const SLOW = /Intl\.DateTimeFormat\.supportedLocalesOf\(\[\s*locale\s*\]\)/
const QUICK = 'Intl.getCanonicalLocales(locale)'

/**
 * Replaces a slow call in react-aria, which checks the browser's language while it loads: it initialises every date
 * format of the engine and delays a phone's first screen by 100 ms. The quick call rejects the same languages.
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
