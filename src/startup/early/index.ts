import { askEarly } from './askEarly'
import { type EarlyFiles, preloadFiles } from './preloadFiles'

const { files = '' } = (document.currentScript as HTMLScriptElement).dataset

try {
  // With a fast connection the client may be here first, and asks itself.
  if (!globalThis.earlyAnswers) {
    preloadFiles(JSON.parse(files) as EarlyFiles)
    askEarly()
  }
} catch {
  // A browser that blocks its storage: the client itself says so.
}
