import compatibility from '@mdn/browser-compat-data' with { type: 'json' }
import type { CompatStatement, Identifier } from '@mdn/browser-compat-data'
import type { Plugin } from 'vite'
import { OLDEST_IOS } from '../phone/describeApp.mjs'

const BROWSER = 'safari_ios'

/** Polyfilled in `src/startup/polyfills.ts`. */
const POLYFILLS = ['URL.canParse']

function isUnsupported({ support }: CompatStatement) {
  const entries = [support[BROWSER] ?? []].flat()
  return !entries.some(
    ({ version_added: version }) => version && parseFloat(version.replace('≤', '')) <= parseFloat(OLDEST_IOS),
  )
}

/** Functions that the browser lacks, as "Name.member". */
function listUnsupported() {
  const interfaces = { ...compatibility.api, ...compatibility.javascript.builtins }
  return Object.entries(interfaces).flatMap(([name, members]) =>
    Object.entries(members as Record<string, Identifier>)
      .filter(([, { __compat }]) => __compat && isUnsupported(__compat))
      .map(([member]) => `${name}.${member.replace(/_static$/, '')}`),
  )
}

/**
 * Fails the build when a script calls a function that the oldest browser lacks. It finds calls by the full name, such
 * as `URL.canParse(…)`; code that checks for a function first mostly calls it in another way.
 */
export const oldestBrowser = (): Plugin => ({
  name: 'oldest-browser',
  apply: 'build',
  generateBundle(_options, bundle) {
    const unsupported = new Set(listUnsupported().filter(name => !POLYFILLS.includes(name)))
    for (const file of Object.values(bundle)) {
      if (file.type !== 'chunk') continue
      const name = file.code.match(/\b[A-Z]\w+\.\w+(?=\()/g)?.find(call => unsupported.has(call))
      if (name) this.error(`${file.fileName} calls ${name}, which Safari ${OLDEST_IOS} lacks`)
    }
  },
})
