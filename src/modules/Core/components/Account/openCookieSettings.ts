import { waitForElement } from '@/helpers/misc/wait'
import { store } from '@/store/store'
import { applyTheme } from '../../theme/theme'

declare global {
  interface Window {
    /** The cookie-consent service, once its script has loaded. */
    Optanon?: { ToggleInfoDisplay: () => void }
  }
}

/** Opens the cookie preferences; their styles replace the site's colours, which are then put back. */
export async function openCookieSettings() {
  if (!window.Optanon) return
  window.Optanon.ToggleInfoDisplay()
  await waitForElement('#onetrust-consent-sdk')
  setTimeout(() => applyTheme(store.getState().Core.context.theme?.settings), 1)
}
