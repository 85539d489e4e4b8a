import '@fontsource/open-sans/latin-400.css'
import '@fontsource/open-sans/latin-700.css'
import './global.css'
