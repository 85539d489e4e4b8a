import { getRequestListener } from '@hono/node-server'
import type { Connect, Plugin } from 'vite'
import { createGateway } from './createGateway.ts'

const GATEWAY_PATHS = /^\/(api|tolv-api|gateway)\//

/** Serves the local gateway on the client's own address, in development and in preview. */
export function localGateway(): Plugin {
  let answer: ReturnType<typeof getRequestListener>
  const serve = ({ middlewares }: { middlewares: Connect.Server }) => {
    middlewares.use((request, response, next) =>
      GATEWAY_PATHS.test(request.url ?? '') ? void answer(request, response) : next(),
    )
  }
  return {
    name: 'local-gateway',
    configResolved({ env }) {
      const gateway = createGateway({
        subscriptionKey: env.SUBSCRIPTION_KEY ?? '',
        tolvSubscriptionKey: env.TOLV_SUBSCRIPTION_KEY ?? '',
        clientId: env.CLIENT_ID ?? '',
      })
      answer = getRequestListener(gateway.fetch)
    },
    configureServer: serve,
    configurePreviewServer: serve,
  }
}
