import { START_UP_PATIENCE } from '@/config/constants'
import { inTime } from '@/helpers/misc/wait'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'

const SCRIPT = '/sw.js'
const HELP = 'https://developer.mozilla.org/docs/Web/API/Service_Worker_API'
const isDevelopmentHost = /^(localhost|\[::1\]|127(\.(25[0-5]|2[0-4]\d|1?\d?\d)){3})$/.test(location.hostname)

function reportInstallation(registration: ServiceWorkerRegistration) {
  const worker = registration.installing
  worker?.addEventListener('statechange', () => {
    if (worker.state !== 'installed') return
    if (navigator.serviceWorker.controller) {
      console.log(`New content is available and will be used when all tabs for this page are closed. ${HELP}`)
    } else console.log('Content is cached for offline use.')
  })
}

async function register() {
  try {
    const registration = await navigator.serviceWorker.register(SCRIPT)
    registration.addEventListener('updatefound', () => reportInstallation(registration))
  } catch (error) {
    console.error('Error during service worker registration:', error)
  }
}

/** On a development host, another project may have left its service worker behind. */
async function removeForeignWorker() {
  const registration = await navigator.serviceWorker.ready
  await registration.unregister()
  window.location.reload()
}

async function isScriptServed() {
  if (import.meta.env.DEV) return false
  const { status, headers } = await fetch(SCRIPT, { headers: { 'Service-Worker': 'script' } })
  return status !== 404 && (headers.get('content-type') ?? 'javascript').includes('javascript')
}

async function registerOnDevelopmentHost() {
  void navigator.serviceWorker.ready.then(() =>
    console.log(`This web app is being served cache-first by a service worker. ${HELP}`),
  )
  try {
    await ((await isScriptServed()) ? register() : removeForeignWorker())
  } catch {
    console.log('No internet connection found. App is running in offline mode.')
  }
}

/** The phone app contains the client's files; a service worker would go on serving those of an earlier version. */
async function removeWorkers() {
  const workers = await navigator.serviceWorker.getRegistrations()
  const caches = await window.caches.keys()
  await Promise.all([
    ...workers.map(worker => worker.unregister()),
    ...caches.map(name => window.caches.delete(name)),
  ])
}

/** The service worker caches the client's files, so that it opens offline. Only builds have one. */
export function registerServiceWorker() {
  console.log('registering service worker')
  if (!('serviceWorker' in navigator)) return
  if (bridge.isNative()) {
    removeWorkers().catch((error: unknown) => logError('An old service worker stays', error))
    return
  }
  // A picture or an outside script that never arrives holds this event back.
  const pageLoad = new Promise(resolve => window.addEventListener('load', resolve))
  void inTime(pageLoad, START_UP_PATIENCE).then(isDevelopmentHost ? registerOnDevelopmentHost : register)
}
