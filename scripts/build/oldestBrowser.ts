import compatibility from '@mdn/browser-compat-data' with { type: 'json' }
import type { CompatStatement, Identifier } from '@mdn/browser-compat-data'
import type { Plugin } from 'vite'

/** The oldest of the phones that Vite builds for. */
const BROWSER = 'safari_ios'
const VERSION = 16.4

/** What the client itself brings along. */
const STAND_INS = ['URL.canParse']

function isLacking({ support }: CompatStatement) {
  const entries = [support[BROWSER] ?? []].flat()
  return !entries.some(
    ({ version_added: version }) => version && parseFloat(version.replace('≤', '')) <= VERSION,
  )
}

/** The functions that are called by their full names, as nobody does who has asked for them before. */
function listLacking() {
  const interfaces = { ...compatibility.api, ...compatibility.javascript.builtins }
  return Object.entries(interfaces).flatMap(([name, members]) =>
    Object.entries(members as Record<string, Identifier>)
      .filter(([, { __compat }]) => __compat && isLacking(__compat))
      .map(([member]) => `${name}.${member.replace(/_static$/, '')}`),
  )
}

/** Fails the build when a script calls what the oldest browser doesn't have. */
export const oldestBrowser = (): Plugin => ({
  name: 'oldest-browser',
  apply: 'build',
  generateBundle(_options, bundle) {
    const lacking = new Set(listLacking().filter(name => !STAND_INS.includes(name)))
    for (const file of Object.values(bundle)) {
      if (file.type !== 'chunk') continue
      const name = file.code.match(/\b[A-Z]\w+\.\w+(?=\()/g)?.find(call => lacking.has(call))
      if (name) this.error(`${file.fileName} calls ${name}, which Safari ${VERSION} lacks`)
    }
  },
})
