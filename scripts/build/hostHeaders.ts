import { readFileSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin, ResolvedConfig } from 'vite'
import type { BuildSetting } from '../../src/config/buildSettings.ts'

type Settings = Partial<Record<BuildSetting, string>>
type Policy = Record<string, string>

const HOST_CONFIGURATION = 'staticwebapp.config.json'

/** News show pictures from everywhere, and their texts bring styles of their own. */
const OWN_POLICY: Policy = {
  'default-src': "'self'",
  // The reader of codes is WebAssembly.
  'script-src': "'self' 'wasm-unsafe-eval'",
  'style-src': "'self' 'unsafe-inline'",
  'img-src': '* data: blob:',
  'font-src': "'self'",
  // The collaboration host publishes there which addresses are its own.
  'connect-src': "'self' https://res.cdn.office.net",
  'frame-src': "'self' https:",
  'worker-src': "'self'",
  'object-src': "'none'",
  'base-uri': "'self'",
  'form-action': "'self'",
  'frame-ancestors':
    "'self' https://teams.microsoft.com https://*.teams.microsoft.com https://*.cloud.microsoft",
}

/** What the outside services ask for in their own documentation, by the setting that turns each on. */
const OUTSIDE_SERVICES: Partial<Record<BuildSetting, (value: string) => Policy>> = {
  API_HOST: host => ({ 'connect-src': host }),
  TOLV_API_HOST: host => ({ 'connect-src': host }),
  // Other hosts beside the maps' own, and googleusercontent.com, serve scripts that anybody has put there.
  GOOGLE_MAPS_API_KEY: () => ({
    'script-src':
      "'unsafe-eval' blob: https://maps.googleapis.com https://*.gstatic.com https://*.google.com https://*.ggpht.com",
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

/** Completes the host's configuration with the policy that fits the build, and has a preview send the same headers. */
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
