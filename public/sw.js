// @ts-check
/// <reference lib="webworker" />
import { cacheNames } from 'workbox-core'
import { ExpirationPlugin } from 'workbox-expiration'
import { createHandlerBoundToURL, precacheAndRoute } from 'workbox-precaching'
import { NavigationRoute, registerRoute } from 'workbox-routing'
import { CacheFirst, StaleWhileRevalidate } from 'workbox-strategies'

const worker = /** @type {ServiceWorkerGlobalScope} */ (/** @type {unknown} */ (self))

/** What a visit fetches only when it needs it, and then keeps. */
const FONTS = 'fonts'
const TEXTS = 'texts'
const PICTURES = 'pictures'

const keepAtMost = (/** @type {number} */ maxEntries) => [new ExpirationPlugin({ maxEntries })]

async function deleteCachesOfOlderBuilds() {
  const own = [cacheNames.precache, FONTS, TEXTS, PICTURES]
  const foreign = (await caches.keys()).filter(name => !own.includes(name))
  await Promise.all(foreign.map(name => caches.delete(name)))
}

worker.addEventListener('install', () => void worker.skipWaiting())
worker.addEventListener('activate', event =>
  event.waitUntil(Promise.all([deleteCachesOfOlderBuilds(), worker.clients.claim()])),
)

// The build writes the list of the client's files here.
precacheAndRoute(/** @type {any} */ (self).__WB_MANIFEST)
registerRoute(new NavigationRoute(createHandlerBoundToURL('index.html'), { denylist: [/^\/\.auth\//] }))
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
