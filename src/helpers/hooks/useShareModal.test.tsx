import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import type { CoreState } from '@/modules/Core/types/coreState'
import { useLabel } from './useLabel'
import { useShareModal } from './useShareModal'

const { toast, bridge } = vi.hoisted(() => ({
  toast: { info: vi.fn<() => void>(), error: vi.fn<() => void>() },
  bridge: { isNative: vi.fn<() => boolean>(), share: vi.fn<() => Promise<void>>() },
}))
vi.mock('@/telemetry/toast', () => ({ toast }))
vi.mock('@/native', async importActual => {
  const actual = await importActual<typeof import('@/native')>()
  return { bridge: { ...actual.bridge, ...bridge } }
})

function Screen() {
  const { shareOptionsModal, triggerShareModal } = useShareModal({ label: useLabel() })
  return (
    <>
      <button onClick={() => triggerShareModal('Soup & salad', '/content/1/details')}>share</button>
      {shareOptionsModal}
    </>
  )
}

const modal = page.getByTestId('share-modal')
const copyButton = page.getByTestId('button-share-copy-clipboard')

async function share(core?: Partial<CoreState>) {
  await renderInApp(<Screen />, { core })
  await page.getByRole('button', { name: 'share' }).click()
}

beforeEach(() => void bridge.isNative.mockReturnValue(false))
afterEach(() => vi.restoreAllMocks())

test.each([
  ['says that the link was copied', undefined, toast.info],
  ['says that it could not', new Error('denied'), toast.error],
])('copying %s and closes the choice', async (_, failure, notice) => {
  const write = vi.spyOn(navigator.clipboard, 'writeText')
  if (failure) write.mockRejectedValue(failure)
  else write.mockResolvedValue()
  await share()
  await copyButton.click()
  await expect.element(modal).not.toBeInTheDocument()
  expect(write).toHaveBeenCalledWith(`${window.location.origin}/content/1/details`)
  expect(notice).toHaveBeenCalledOnce()
})

test('inside Teams only the mail is offered', async () => {
  await share({
    msTeamsContext: { TeamsContext: { app: { host: { name: 'Teams' } } }, shouldRetryInit: false },
  })
  await expect.element(page.getByTestId('button-share-to-email')).toBeVisible()
  expect(copyButton.elements()).toEqual([])
})

test('the phone’s own sheet takes the place of the choice, and a failure is told', async () => {
  bridge.isNative.mockReturnValue(true)
  bridge.share.mockRejectedValue(new Error('no plugin'))
  await share()
  expect(bridge.share).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Soup & salad', url: expect.stringMatching(/\/content\/1\/details$/) }),
  )
  await expect.element(modal).not.toBeInTheDocument()
  expect(toast.error).toHaveBeenLastCalledWith('Something went wrong', expect.anything())
})

test('the mail brings title and link whole', async () => {
  const addresses: string[] = []
  const catchAddress = (event: NavigateEvent) => {
    addresses.push(event.destination.url)
    event.preventDefault()
  }
  window.navigation.addEventListener('navigate', catchAddress)
  await share()
  await page.getByTestId('button-share-to-email').click()
  window.navigation.removeEventListener('navigate', catchAddress)
  const mail = new URL(addresses.at(-1) ?? '').searchParams
  expect(mail.get('subject')).toBe('Soup & salad')
  expect(mail.get('body')).toBe(`${window.location.origin}/content/1/details`)
  await expect.element(modal).toBeVisible()
})
