/*
 * Runs the marker and view components against a fake maps API that records what it is given.
 * `Marker.all` collects the pins, `click` holds a pin's listener and `corners` the positions that
 * bounds were extended by. The globals have to be stubbed before rendering, because the effects
 * construct `google.maps` classes.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import type { MapMarker } from './coordinates'
import { MapMarkers } from './MapMarkers'
import { MapView } from './MapView'

/** A fake of the maps API, as far as markers and view use it. */
class Marker {
  static all: Marker[] = []
  constructor(readonly options: { position: object }) {
    Marker.all.push(this)
  }
  addListener = (_event: string, listener: () => void) => {
    this.click = listener
  }
  /**
   * Does nothing until `addListener` replaces it, so that a test can press a pin by calling it.
   */
  click = () => {}
  setMap = () => {}
}
class LatLngBounds {
  readonly corners: object[] = []
  extend = (position: object) => this.corners.push(position)
}
/**
 * The clusterer copies its overlay methods from this prototype when it is constructed, so `setMap`
 * has to exist here.
 */
const OverlayView = { prototype: { setMap: () => {} } }

/**
 * `vi.mock` is moved above the imports, so its factory can rely only on values that are hoisted
 * too.
 */
const { map } = vi.hoisted(() => ({
  map: { setCenter: () => {}, setZoom: () => {}, fitBounds: vi.fn<() => void>() },
}))
vi.mock('@vis.gl/react-google-maps', () => ({ useMap: () => map }))

beforeEach(() => {
  Marker.all = []
  vi.stubGlobal('google', { maps: { Marker, LatLngBounds, OverlayView } })
})
afterEach(() => void vi.unstubAllGlobals())

const markers: MapMarker[] = [
  { coordinates: { latitude: 1, longitude: 2 }, icon: '', data: 'harbour' },
  { coordinates: { latitude: 50, longitude: 60 }, icon: '' },
]

test('a marker hands back its data, one without data does nothing', async () => {
  const choose = vi.fn<(data: unknown) => void>()
  await render(<MapMarkers markers={markers} onMarkerClick={choose} />)
  for (const marker of Marker.all) marker.click()
  // Two pins are pressed, but the second has no data, which leaves the single call with "harbour".
  expect(choose.mock.calls).toEqual([['harbour']])
})

test('the view holds all markers that it is asked to show', async () => {
  await render(<MapView center={markers[0]!.coordinates} zoom={12} markers={markers} />)
  const corners = [
    { lat: 1, lng: 2 },
    { lat: 50, lng: 60 },
  ]
  expect(map.fitBounds).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ corners }))
})
