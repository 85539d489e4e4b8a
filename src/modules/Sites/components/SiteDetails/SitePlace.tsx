/*
 * Card with the map and the address of one site. Either part can be missing, and without both the
 * card is not rendered at all.
 */
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { Map } from '@/components/molecules/Map/Map'
import { getActiveSiteMarkerIcon, getSiteMarkerIcon } from '@/components/molecules/Map/markerIcons'
import { GOOGLE_MAPS_API_KEY } from '@/config/settings'
import { prepareAddress } from '@/helpers/misc/format'
import { getMapZoom } from '../../helpers/getMapZoom'
import { getMarkersFromSites } from '../../helpers/getMarkersFromSites'
import type { Site } from '../../types/sitesState'
import styles from './SitePlace.module.css'

export function SitePlace({ site }: { site: Site }) {
  // Without a maps key the coordinates are dropped here, so the check below and the map treat the
  // site as one without a place.
  const coordinates = GOOGLE_MAPS_API_KEY ? site.geoCoordinates : undefined
  const addressLines = prepareAddress(site.address)
  // Avoids an empty card; a site with coordinates but no address still gets its map, and the other
  // way round.
  if (!coordinates && addressLines.length === 0) return null
  // The site is passed as the selected one too, so its single marker gets the active icon. The
  // same coordinates serve as centre, as position and as the basis of the zoom.
  return (
    <Card>
      <div className={styles.place}>
        {coordinates && (
          <div className={styles.map}>
            <Map
              center={coordinates}
              positionCoordinates={coordinates}
              zoom={getMapZoom(coordinates)}
              markers={getMarkersFromSites({
                sites: [site],
                selectedSiteId: site.id,
                inactiveMarkerIcon: getSiteMarkerIcon(),
                activeMarkerIcon: getActiveSiteMarkerIcon(),
              })}
            />
          </div>
        )}
        <address>
          {addressLines.map(line => (
            <Title key={line} tag={TitleTag.PARAGRAPH} size={TitleSize.BODYSBOLD}>
              {line}
            </Title>
          ))}
        </address>
      </div>
    </Card>
  )
}
