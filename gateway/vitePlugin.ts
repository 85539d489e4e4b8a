import { getRequestListener } from '@hono/node-server'
import { type Connect, type Plugin, type ResolvedConfig, runnerImport, type ViteDevServer } from 'vite'

const GATEWAY_PATHS = /^\/(api|tolv-api|gateway)\//
const GATEWAY_FILES = /\/(gateway|mocks)\//

/** Loads the gateway with Vite, because it imports types and mock data from the client's modules. */
async function loadGateway({ env, root, resolve: { alias } }: ResolvedConfig) {
  const file = `${root}/gateway/createGateway.ts`
  const { module } = await runnerImport<typeof import('./createGateway.ts')>(file, { resolve: { alias } })
  return module.createGateway({
    brand: env.APP_NAME ?? '',
    subscriptionKey: env.SUBSCRIPTION_KEY ?? '',
    tolvSubscriptionKey: env.TOLV_SUBSCRIPTION_KEY ?? '',
    clientId: env.CLIENT_ID ?? '',
  })
}

interface Server {
  middlewares: Connect.Server
  config: ResolvedConfig
  /** Only in development. */
  watcher?: ViteDevServer['watcher']
}

/** Serves the local gateway on the client's own origin, in development and in preview. */
export function localGateway(): Plugin {
  const serve = ({ middlewares, config, watcher }: Server) => {
    let listener: Promise<ReturnType<typeof getRequestListener>> | undefined
    watcher?.on('all', (_event, file) => {
      if (GATEWAY_FILES.test(file)) listener = undefined
    })
    middlewares.use((request, response, next) => {
      if (GATEWAY_PATHS.test(request.url ?? '')) {
        listener ??= loadGateway(config).then(({ fetch }) => getRequestListener(fetch))
        listener.then(answer => answer(request, response)).catch(next)
      } else next()
    })
  }
  return { name: 'local-gateway', configureServer: serve, configurePreviewServer: serve }
}
