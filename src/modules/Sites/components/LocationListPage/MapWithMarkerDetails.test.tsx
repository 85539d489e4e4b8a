/*
 * Browser tests of the map view and the area below it. The map and its icons are mocked: markers
 * become buttons whose pressed state tells which icon they got, and the region's name carries the
 * centre latitude and the zoom. That lets the tests check choosing a marker, the fallback place
 * and the hints without a real map.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import type { GoogleMapProps } from '@/components/molecules/Map/GoogleMap'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { toEntries } from '../../helpers/siteEntries'
import { MapWithMarkerDetails } from './MapWithMarkerDetails'

interface SiteData {
  site: { id: string; name: string }
}

/**
 * Used inside a mocked function and not directly in the mock factory: vi.mock is hoisted above
 * this constant, so the value may be read only when the function runs during rendering.
 */
const ACTIVE = 'chosen'

vi.mock('@/components/molecules/Map/markerIcons', () => ({
  getSiteMarkerIcon: () => 'other',
  getActiveSiteMarkerIcon: () => ACTIVE,
}))
// For a centre at latitude 60 and a zoom of 5 the region would be named "60 × 5", which the first
// test splits at " × ".
vi.mock('@/components/molecules/Map/Map', () => ({
  Map: ({ center, zoom, markers = [], onMarkerClick }: GoogleMapProps<SiteData>) => (
    <section aria-label={`${center.latitude} × ${zoom}`}>
      {markers.map(({ icon, data }) => (
        <button key={data!.site.id} aria-pressed={icon === ACTIVE} onClick={() => onMarkerClick?.(data!)}>
          {`Marker ${data!.site.name}`}
        </button>
      ))}
    </section>
  ),
}))

/**
 * Leaving out the latitude gives a site with null coordinates, which has no place on the map.
 */
const site = (name: string, latitude?: number) => ({
  id: `id of ${name}`,
  name,
  locationtype: 'Site',
  geoCoordinates: latitude === undefined ? null : { latitude, longitude: 0 },
})
const draw = (sites = [site('Nowhere'), site('Harbour', 10), site('Mill', 60)]) =>
  renderInApp(
    <MapWithMarkerDetails sites={toEntries(sites)} label={key => key} detailsPath="/sites/:id/details" />,
  )
const marker = (name: string, pressed: boolean) =>
  page.getByRole('button', { name: `Marker ${name}`, pressed })

// Harbour is clicked before Mill to show that a second choice releases the first marker.
test('a chosen marker alone stands out, moves the map and leads to its site', async () => {
  await draw()
  // Read before any click, because the later check expects the centre to move to 60 while the zoom
  // stays the same.
  const zoom = page.getByRole('region').element().getAttribute('aria-label')!.split(' × ')[1]
  await expect.element(page.getByText('Ref: Geolocation disabled')).toBeVisible()
  await marker('Harbour', false).click()
  await marker('Mill', false).click()
  await expect.element(marker('Mill', true)).toBeVisible()
  await expect.element(marker('Harbour', false)).toBeVisible()
  await expect.element(page.getByRole('region', { name: `60 × ${zoom}` })).toBeVisible()
  expect(page.getByText('Ref: Geolocation disabled').elements()).toHaveLength(0)

  await page.getByRole('link', { name: 'Ref: Navigation arrow - Continue' }).click()
  // The id contains spaces, which shows that the link encodes it: "id of Mill" becomes
  // id%20of%20Mill.
  expect(history.location.pathname).toBe('/sites/id%20of%20Mill/details')
})

// Neither a position nor a marker is available, so the centre falls through to
// DEFAULT_COORDINATES, whose latitude starts with 51.51.
test('without any place the map shows the default one', async () => {
  await draw([site('Nowhere')])
  await expect.element(page.getByRole('region', { name: /^51\.51/ })).toBeInTheDocument()
})

// A given position selects the prompt instead of the hint about disabled geolocation. The empty
// detailsPath does no harm, since no site is chosen and no link gets built.
test('the prompt to choose a site shows its pin', async () => {
  await renderInApp(
    <MapWithMarkerDetails
      sites={[]}
      geolocation={{ latitude: 10, longitude: 0 }}
      label={key => key}
      detailsPath=""
    />,
  )
  const pin = page.getByTestId('widget-placeholder').element().querySelector('svg path')!
  // The pin is an outline, so a computed stroke of none would leave it without its line.
  expect(getComputedStyle(pin).stroke).not.toBe('none')
})
