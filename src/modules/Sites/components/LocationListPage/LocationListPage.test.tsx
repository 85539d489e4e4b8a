import { afterEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { AlertPortal } from '@/components/molecules/Alert/AlertPortal'
import type { QrCodeReader } from '@/components/molecules/QrCodeReader/QrCodeReader'
import { renderInApp } from '@/components/testing/renderInApp'
import { bridge } from '@/native'
import type { Site } from '../../types/sitesState'
import LocationListPage from './LocationListPage'

type ReaderProps = Parameters<typeof QrCodeReader>[0]

// Replaces the camera with a button: its text reveals isScanOpen, and a click reports a fixed scan
// result.
vi.mock('@/components/molecules/QrCodeReader/QrCodeReader', () => ({
  QrCodeReader: ({ isScanOpen, onQrCodeScan }: ReaderProps) => (
    <button onClick={() => onQrCodeScan?.({ response: 'LYO-OLD' })}>
      {isScanOpen ? 'Opens by itself' : 'Waits for a tap'}
    </button>
  ),
}))
// Undoes the spy on bridge.isNative, so that one case does not decide the platform for the next.
afterEach(() => vi.restoreAllMocks())

const harbour: Site = { id: 'harbour', name: 'Harbour', locationtype: 'Site' }

/**
 * Every scan counts as failed here, because onScanSiteCode calls openScannerErrorAlert at once;
 * siteCodeError is already set to give the alert its message.
 */
const draw = (sites: Site[] | undefined) =>
  renderInApp(
    <>
      <LocationListPage
        title="Sites"
        label={key => key}
        sites={sites}
        siteCodeError="Ref: Not found"
        handleCodeError={() => undefined}
        onValidateSiteCode={() => undefined}
        onScanSiteCode={(_result, openScannerErrorAlert) => openScannerErrorAlert()}
        onSiteSelection={() => undefined}
        enableUserLocation={false}
        pagePaths={{ SiteDetails: '/sites/:id/details' }}
      />
      <AlertPortal />
    </>,
  )

// An empty array means loaded without sites and opens the scanner; undefined means nothing has
// arrived, which must not open it.
test.each([
  ['without sites', 'Opens by itself', []],
  ['with sites', 'Waits for a tap', [harbour]],
  ['whose sites did not come', 'Waits for a tap', undefined],
])('the scanner of a user %s: %s', async (_user, state, sites) => {
  // Has to precede draw, since SiteCodeActions asks the bridge while rendering.
  vi.spyOn(bridge, 'isNative').mockReturnValue(true)
  await draw(sites)
  await expect.element(page.getByRole('button', { name: state })).toBeVisible()
})

test('the button for typing a code is named in the analytics like others at its place', async () => {
  await draw([harbour])
  await expect
    .element(page.getByTestId('button-action-secondary'))
    .toHaveTextContent('Ref: Select site with code')
})

test('a scanned code without a site says why', async () => {
  await draw([harbour])
  await page.getByRole('button', { name: 'Waits for a tap' }).click()
  const alert = page.getByRole('alertdialog')
  await expect.element(alert.getByText('Ref: Not found')).toBeVisible()
  await alert.getByRole('button', { name: 'Ref: ok' }).click()
  await expect.element(alert).not.toBeInTheDocument()
})
