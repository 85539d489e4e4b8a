import type { Label } from '@/helpers/hooks/useLabel'
import { waitForElement } from '@/helpers/misc/wait'
import { store } from '@/store/store'
import { toast } from '@/telemetry/toast'
import { applyTheme } from '../../theme/theme'

declare global {
  interface Window {
    /** The cookie-consent service, once its script has loaded. */
    Optanon?: { ToggleInfoDisplay: () => void }
  }
}

/** Opens the cookie settings. Their styles override the site's theme, so it is applied again. */
export async function openCookieSettings(label: Label) {
  if (!window.Optanon) {
    toast.error(label('Something went wrong'))
    return
  }
  window.Optanon.ToggleInfoDisplay()
  await waitForElement('#onetrust-consent-sdk')
  setTimeout(() => applyTheme(store.getState().Core.context.theme?.settings), 1)
}
