import { CONSENT_SCRIPT_ID } from '@/config/settings'
import { afterFirstScreen } from '@/telemetry/lateClient'

declare global {
  interface Window {
    OptanonWrapper?: () => void
  }
}

/** The cookie banner of the consent service, for builds that name their script. */
export async function loadConsentScript() {
  if (!CONSENT_SCRIPT_ID) return
  await afterFirstScreen()
  // The service calls this function after every choice. Nothing here depends on the choice.
  window.OptanonWrapper = () => undefined
  const script = document.createElement('script')
  script.src = 'https://cdn.cookielaw.org/scripttemplates/otSDKStub.js'
  script.dataset.domainScript = CONSENT_SCRIPT_ID
  document.head.append(script)
}
