import '@fontsource/open-sans/latin-400.css'
import '@fontsource/open-sans/latin-700.css'
import '@/styles/global.css'
import { i18n } from '@/languages/i18n'

// Test files run one after the other in the same browser, and must not see each other's stored data.
localStorage.clear()
sessionStorage.clear()

// The app, too, loads the shared texts before its first render.
await i18n.changeLanguage('en-US')
