// @ts-check
/// <reference lib="webworker" />
import { cacheNames } from 'workbox-core'
import { ExpirationPlugin } from 'workbox-expiration'
import { addPlugins, createHandlerBoundToURL, precacheAndRoute } from 'workbox-precaching'
import { NavigationRoute, registerRoute } from 'workbox-routing'
import { CacheFirst, StaleWhileRevalidate } from 'workbox-strategies'

const worker = /** @type {ServiceWorkerGlobalScope} */ (/** @type {unknown} */ (self))

/** What a visit fetches only when it needs it, and then keeps. */
const FONTS = 'fonts'
const TEXTS = 'texts'
const PICTURES = 'pictures'

/** What the host answers itself: its own sign-in, a gateway at the same address, and files. */
const NO_PAGES_OF_THE_CLIENT = [/^\/\.auth\//, /^\/(?:api|tolv-api|gateway)\//, /^[^?]+\.[a-z]\w*(?:\?|$)/i]

/** Hosts answer with the client's page for a file that an update has removed; it must not be kept as that file. */
const refusePageAsFile = {
  cacheWillUpdate: async (/** @type {{ request: Request, response: Response }} */ { request, response }) => {
    const isPage = response.headers.get('content-type')?.includes('text/html')
    const isPageWanted = new URL(request.url).pathname.endsWith('.html')
    return response.status === 200 && (isPageWanted || !isPage) ? response : null
  },
}

const keepAtMost = (/** @type {number} */ maxEntries) => [
  new ExpirationPlugin({ maxEntries }),
  refusePageAsFile,
]

async function deleteCachesOfOlderBuilds() {
  const own = [cacheNames.precache, FONTS, TEXTS, PICTURES]
  const foreign = (await caches.keys()).filter(name => !own.includes(name))
  await Promise.all(foreign.map(name => caches.delete(name)))
}

worker.addEventListener('install', () => void worker.skipWaiting())
worker.addEventListener('activate', event =>
  event.waitUntil(Promise.all([deleteCachesOfOlderBuilds(), worker.clients.claim()])),
)

addPlugins([refusePageAsFile])
// The build writes the list of the client's files here.
precacheAndRoute(/** @type {any} */ (self).__WB_MANIFEST)
registerRoute(
  new NavigationRoute(createHandlerBoundToURL('index.html'), { denylist: NO_PAGES_OF_THE_CLIENT }),
)
registerRoute(
  ({ request }) => request.destination === 'font',
  new CacheFirst({ cacheName: FONTS, plugins: keepAtMost(30) }),
)
registerRoute(
  ({ sameOrigin, url }) => sameOrigin && url.pathname.startsWith('/texts/'),
  new CacheFirst({ cacheName: TEXTS, plugins: keepAtMost(100) }),
)
registerRoute(
  ({ sameOrigin, request }) => sameOrigin && request.destination === 'image',
  new StaleWhileRevalidate({ cacheName: PICTURES, plugins: keepAtMost(300) }),
)
