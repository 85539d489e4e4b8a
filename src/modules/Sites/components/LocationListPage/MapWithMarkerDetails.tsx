/*
 * Shows sites as markers on a map, with one area below that describes the chosen site or tells the
 * user what to do. A marker click stores the site's id; from it follow the active marker icon, the
 * map centre and the tile with a link to the details. Until a site is chosen, the map starts at
 * the user's position, at the first marker or at a default place, and a hint takes the place of
 * the tile.
 */
import { useMemo, useState } from 'react'
import { generatePath } from 'react-router'
import { LocationOffIcon } from '@/assets/icons/legacy/LocationOffIcon'
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { SelectOnMapIcon } from '@/assets/icons/legacy/SelectOnMapIcon'
import type { Coordinates } from '@/components/molecules/Map/coordinates'
import { Map } from '@/components/molecules/Map/Map'
import { getActiveSiteMarkerIcon, getSiteMarkerIcon } from '@/components/molecules/Map/markerIcons'
import { Photo } from '@/components/molecules/ItemPicture/Photo'
import { Tile } from '@/components/molecules/Tile/Tile'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import { useImage } from '@/helpers/hooks/useImage'
import type { Label } from '@/helpers/hooks/useLabel'
import { DEFAULT_COORDINATES } from '../../config'
import { getMapZoom } from '../../helpers/getMapZoom'
import { getMarkersFromSites } from '../../helpers/getMarkersFromSites'
import type { SiteListEntry } from '../../helpers/siteEntries'
import styles from './LocationListPage.module.css'

interface MapWithMarkerDetailsProps {
  sites: SiteListEntry[]
  geolocation?: Coordinates
  label: Label
  /** The path of a site's details, with ":id" for its id. */
  detailsPath: string
}

interface ChosenSiteProps {
  site: SiteListEntry
  label: Label
  detailsPath: string
}

/**
 * generatePath fills ":id" and encodes it, and both the tile and its arrow lead to that same path.
 * While there is no picture the image prop is false, so the tile gets none.
 */
function ChosenSite({ site, label, detailsPath }: ChosenSiteProps) {
  const picture = useImage(site.images?.[0])
  const path = generatePath(detailsPath, { id: site.id })
  return (
    <Tile
      title={site.name}
      to={path}
      belowTitle={site.strAddress}
      image={picture !== undefined && <Photo src={picture} title="" standIn={null} />}
      actions={[{ name: label('Ref: Navigation arrow - Continue'), icon: <NavArrowRightIcon />, to: path }]}
    />
  )
}

/**
 * With a position the user is asked to select a site; without one the hint says that geolocation
 * is disabled, even if markers can be clicked.
 */
function MapHint({ label, hasPosition }: { label: Label; hasPosition: boolean }) {
  return hasPosition ? (
    <WidgetPlaceholder icon={<SelectOnMapIcon />} title={label('Ref: Select site on the map')} />
  ) : (
    <WidgetPlaceholder
      icon={<LocationOffIcon width={24} height={24} />}
      title={label('Ref: Geolocation disabled')}
    />
  )
}

export function MapWithMarkerDetails({ sites, geolocation, label, detailsPath }: MapWithMarkerDetailsProps) {
  // The id is stored and not the entry, so new sites supply fresh data for the same choice. If the
  // chosen site drops out of sites, find returns undefined and the hint comes back.
  const [chosenId, setChosenId] = useState<string>()
  const chosen = sites.find(({ id }) => id === chosenId)
  // Rebuilt when the sites or the choice change, since the chosen marker takes a different icon;
  // other renders hand the map the same array.
  const markers = useMemo(
    () =>
      getMarkersFromSites({
        sites,
        selectedSiteId: chosenId,
        inactiveMarkerIcon: getSiteMarkerIcon(),
        activeMarkerIcon: getActiveSiteMarkerIcon(),
      }),
    [sites, chosenId],
  )
  // The zoom depends on this starting point and not on the chosen site, so a click moves the map
  // without rescaling it. With no geolocation and a first marker at latitude 10, the map opens
  // there; choosing a site at 60 then changes the centre alone.
  const firstCentre = geolocation ?? markers[0]?.coordinates ?? DEFAULT_COORDINATES
  return (
    <div className={styles.mapView}>
      <div className={styles.map}>
        <Map
          center={chosen?.geoCoordinates ?? firstCentre}
          zoom={getMapZoom(firstCentre)}
          markers={markers}
          positionCoordinates={geolocation}
          onMarkerClick={({ site }) => setChosenId(site.id)}
        />
      </div>
      {chosen ? (
        <ChosenSite site={chosen} label={label} detailsPath={detailsPath} />
      ) : (
        <MapHint label={label} hasPosition={Boolean(geolocation)} />
      )}
    </div>
  )
}
