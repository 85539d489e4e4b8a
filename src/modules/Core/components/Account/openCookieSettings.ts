import { waitForElement } from '@/helpers/misc/wait'
import { store } from '@/store/store'
import { applyTheme } from '../../theme/theme'

declare global {
  interface Window {
    /** The cookie-consent service, once its script has loaded. */
    Optanon?: { ToggleInfoDisplay: () => void }
  }
}

/** Opens the cookie settings. Their styles override the site's theme, so it is applied again. */
export async function openCookieSettings() {
  if (!window.Optanon) return
  window.Optanon.ToggleInfoDisplay()
  await waitForElement('#onetrust-consent-sdk')
  setTimeout(() => applyTheme(store.getState().Core.context.theme?.settings), 1)
}
