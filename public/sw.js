// @ts-check
/// <reference lib="webworker" />
import { cacheNames } from 'workbox-core'
import { ExpirationPlugin } from 'workbox-expiration'
import { addPlugins, createHandlerBoundToURL, precacheAndRoute } from 'workbox-precaching'
import { NavigationRoute, registerRoute } from 'workbox-routing'
import { CacheFirst, StaleWhileRevalidate } from 'workbox-strategies'

const worker = /** @type {ServiceWorkerGlobalScope} */ (/** @type {unknown} */ (self))

/** Caches for files that are fetched on demand. */
const FONTS = 'fonts'
const TEXTS = 'texts'
const PICTURES = 'pictures'

/** Paths that the host serves itself: its own sign-in, a gateway on the same origin, and files. */
const NO_PAGES_OF_THE_CLIENT = [/^\/\.auth\//, /^\/(?:api|tolv-api|gateway)\//, /^[^?]+\.[a-z]\w*(?:\?|$)/i]

/**
 * For a file that an update has removed, hosts respond with `index.html`. That must not be cached in place of the file.
 */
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

/** The build inserts the list of the client's files here. @type {{ url: string }[]} */
const files = /** @type {any} */ (self).__WB_MANIFEST
const texts = new CacheFirst({
  cacheName: TEXTS,
  plugins: keepAtMost(300),
  // Scripts and the worker request the same texts with different headers.
  matchOptions: { ignoreVary: true },
})

/** "texts/1a2b3c/fr-FR/Events.js" holds a module's texts in French. */
const languageOf = (/** @type {string} */ url) => /\btexts\/\w+\/(\w+-\w+)\//.exec(url)?.[1]

/** Caches the texts of all modules in a language, so that any module can be opened offline. */
async function keepTexts(/** @type {ExtendableEvent} */ event, /** @type {string | undefined} */ language) {
  const wanted = files.filter(({ url }) => language && languageOf(url) === language)
  await Promise.allSettled(wanted.map(({ url }) => texts.handle({ event, request: new Request(url) })))
}

/** Caches the texts of this version, in the languages that the device has used. */
async function renewTexts(/** @type {ExtendableEvent} */ event) {
  const kept = await (await caches.open(TEXTS)).keys()
  const languages = new Set(kept.map(({ url }) => languageOf(url)))
  await Promise.all([...languages].map(language => keepTexts(event, language)))
}

worker.addEventListener('install', event => {
  void worker.skipWaiting()
  event.waitUntil(renewTexts(event))
})
worker.addEventListener('activate', event =>
  event.waitUntil(Promise.all([deleteCachesOfOlderBuilds(), worker.clients.claim()])),
)

/** The client sends the user's language. English is always cached, as the fallback. */
worker.addEventListener('message', event => event.waitUntil(keepTexts(event, event.data?.language)))

addPlugins([refusePageAsFile])
precacheAndRoute(files.filter(({ url }) => [undefined, 'en-US'].includes(languageOf(url))))
registerRoute(
  new NavigationRoute(createHandlerBoundToURL('index.html'), { denylist: NO_PAGES_OF_THE_CLIENT }),
)
registerRoute(
  ({ request }) => request.destination === 'font',
  new CacheFirst({ cacheName: FONTS, plugins: keepAtMost(30) }),
)
registerRoute(({ sameOrigin, url }) => sameOrigin && url.pathname.startsWith('/texts/'), texts)
registerRoute(
  ({ sameOrigin, request }) => sameOrigin && request.destination === 'image',
  new StaleWhileRevalidate({ cacheName: PICTURES, plugins: keepAtMost(300) }),
)
