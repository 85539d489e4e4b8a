import '@fontsource/open-sans/latin-400.css'
import '@fontsource/open-sans/latin-700.css'
import '@/styles/global.css'
import { i18n } from '@/languages/i18n'

// Test files share a browser one after the other; what the last one has stored is not for the next.
localStorage.clear()
sessionStorage.clear()

// As at the start of the client, the shared texts are here before the first element.
await i18n.changeLanguage('en-US')
