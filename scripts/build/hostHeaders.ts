import { readFileSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin, ResolvedConfig } from 'vite'
import type { BuildSetting } from '../../src/config/buildSettings.ts'

type Settings = Partial<Record<BuildSetting, string>>
type Policy = Record<string, string>

const HOST_CONFIGURATION = 'staticwebapp.config.json'

/** Images may come from any host, and styles may be inline, because news contain both. */
const OWN_POLICY: Policy = {
  'default-src': "'self'",
  // The QR code scanner is WebAssembly.
  'script-src': "'self' 'wasm-unsafe-eval'",
  'style-src': "'self' 'unsafe-inline'",
  'img-src': '* data: blob:',
  'font-src': "'self'",
  // The Teams library loads its list of valid origins from there.
  'connect-src': "'self' https://res.cdn.office.net",
  'frame-src': "'self' https:",
  'worker-src': "'self'",
  'object-src': "'none'",
  'base-uri': "'self'",
  'form-action': "'self'",
  'frame-ancestors':
    "'self' https://teams.microsoft.com https://*.teams.microsoft.com https://*.cloud.microsoft",
}

/** What each outside service needs according to its documentation, by the build setting that turns it on. */
const OUTSIDE_SERVICES: Partial<Record<BuildSetting, (value: string) => Policy>> = {
  API_HOST: host => ({ 'connect-src': host }),
  TOLV_API_HOST: host => ({ 'connect-src': host }),
  // No wider for scripts: the maker's other hosts also serve uploads and callbacks that can run anything.
  GOOGLE_MAPS_API_KEY: () => ({
    'script-src': "'unsafe-eval' blob: https://maps.googleapis.com https://maps.gstatic.com",
    'style-src': 'https://fonts.googleapis.com',
    'font-src': 'https://fonts.gstatic.com',
    'connect-src': 'data: blob: https://*.googleapis.com https://*.gstatic.com https://*.google.com',
    'worker-src': 'blob:',
  }),
  INSIGHTS_KEY: () => ({
    'connect-src': 'https://dc.services.visualstudio.com https://*.applicationinsights.azure.com',
  }),
  PIANO_COLLECTION_DOMAIN: domain => ({ 'connect-src': `https://${domain}` }),
  CONSENT_SCRIPT_ID: () => ({
    'script-src': 'https://cdn.cookielaw.org',
    'connect-src': 'https://cdn.cookielaw.org https://*.onetrust.com',
  }),
}

function createPolicy(settings: Settings) {
  const policy = { ...OWN_POLICY }
  for (const [name, getPolicy] of Object.entries(OUTSIDE_SERVICES)) {
    const value = settings[name as BuildSetting]
    for (const [directive, sources] of Object.entries(value ? getPolicy(value) : {}))
      policy[directive] += ` ${sources}`
  }
  return Object.entries(policy)
    .map(([directive, sources]) => `${directive} ${sources}`)
    .join('; ')
}

/** Writes the build's content security policy into the host's configuration; `vite preview` sends the same headers. */
export function hostHeaders(): Plugin {
  const getFile = ({ root, build }: ResolvedConfig) => resolve(root, build.outDir, HOST_CONFIGURATION)
  let config: ResolvedConfig
  return {
    name: 'host-headers',
    configResolved: resolved => void (config = resolved),
    writeBundle() {
      const file = getFile(config)
      writeFileSync(
        file,
        readFileSync(file, 'utf8').replace('%CONTENT_POLICY%', createPolicy(config.env as Settings)),
      )
    },
    configurePreviewServer({ middlewares }) {
      const { globalHeaders } = JSON.parse(readFileSync(getFile(config), 'utf8')) as {
        globalHeaders: Record<string, string>
      }
      middlewares.use((_request, response, next) => {
        for (const [name, value] of Object.entries(globalHeaders)) response.setHeader(name, value)
        next()
      })
    },
  }
}
