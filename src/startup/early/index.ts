import { askEarly } from './askEarly'
import { type EarlyFiles, preload, preloadFiles } from './preloadFiles'

const { files = '' } = (document.currentScript as HTMLScriptElement).dataset

try {
  // With a fast connection the client may be here first, and asks itself.
  if (!globalThis.earlyAnswers) {
    const earlyFiles = JSON.parse(files) as EarlyFiles
    preloadFiles(earlyFiles)
    askEarly(languageCode => preload(earlyFiles.texts[languageCode]))
  }
} catch {
  // A browser that blocks its storage: the client itself says so.
}
