import { prefetchAnswers } from './prefetchAnswers'
import { type EarlyFiles, preloadFiles } from './preloadFiles'

const { files = '' } = (document.currentScript as HTMLScriptElement).dataset

try {
  // If the client has loaded first, it sends its own requests.
  if (!globalThis.earlyAnswers) {
    preloadFiles(JSON.parse(files) as EarlyFiles)
    prefetchAnswers()
  }
} catch {
  // The browser blocks `localStorage`; the client handles that itself.
}
