import { CONSENT_SCRIPT_ID } from '@/config/settings'

declare global {
  interface Window {
    OptanonWrapper?: () => void
  }
}

let loading: Promise<void> | undefined

async function insertScript() {
  if (!CONSENT_SCRIPT_ID) return
  // The service calls this function after every choice. Nothing here depends on the choice.
  window.OptanonWrapper = () => undefined
  const script = document.createElement('script')
  script.src = 'https://cdn.cookielaw.org/scripttemplates/otSDKStub.js'
  script.dataset.domainScript = CONSENT_SCRIPT_ID
  document.head.append(script)
  await new Promise(resolve => {
    script.addEventListener('load', resolve)
    script.addEventListener('error', resolve)
  })
}

/** The cookie banner of the consent service, for builds that name its script. Resolves once that has run or failed. */
export const loadConsentScript = () => (loading ??= insertScript())
