import { styleText } from 'node:util'
import type { Plugin, ResolvedConfig } from 'vite'
import { REQUIRED_SETTINGS } from '../../src/config/buildSettings.ts'

/** Ends a build that can't reach a gateway with a warning that names the settings it lacks. */
export function missingSettings(): Plugin {
  let config: ResolvedConfig
  return {
    name: 'missing-settings',
    apply: 'build',
    enforce: 'post',
    configResolved: resolved => void (config = resolved),
    closeBundle: {
      order: 'post',
      sequential: true,
      handler() {
        const { env, logger } = config
        const missing = REQUIRED_SETTINGS.filter(name => !env[name])
        if (missing.length === 0 || env.USE_MOCK_DATA === 'true') return
        const warning = `This build will not work: it has no ${missing.join(', ')}. See .env.example.`
        logger.warn(`\n${styleText(['bgYellow', 'black'], ` ${warning} `)}\n`)
      },
    },
  }
}
