import { expect, test, vi } from 'vitest'
import { history } from '@/helpers/history'

vi.hoisted(() => vi.stubEnv('INSIGHTS_KEY', 'key').stubEnv('CONSENT_SCRIPT_ID', 'id'))

const trackPageView = vi.hoisted(() => vi.fn<(page: { uri: string }) => void>())
const startMonitoring = vi.hoisted(() => vi.fn(() => ({ trackPageView })))
vi.mock('@/telemetry/monitoringClient', () => ({ startMonitoring }))

test('monitoring starts after the consent service, and learns of the pages before', async () => {
  vi.useFakeTimers()
  const addScript = vi.spyOn(document.head, 'append').mockReturnValue()
  history.replace('/')
  const { reportPages } = await import('@/telemetry/reportPages')
  reportPages()
  const { loadConsentScript } = await import('@/telemetry/consentScript')
  void loadConsentScript()
  history.replace('/home')
  history.push('/sites')
  document.body.insertAdjacentHTML('beforeend', '<div id="root"><h1>First screen</h1></div>')
  await vi.advanceTimersByTimeAsync(5000)
  expect(startMonitoring).not.toHaveBeenCalled()

  const [script] = addScript.mock.calls[0] as [HTMLScriptElement]
  script.dispatchEvent(new Event('error'))
  vi.useRealTimers()
  await expect.poll(() => trackPageView.mock.calls.map(([{ uri }]) => uri)).toEqual(['/', '/home', '/sites'])
})
