/*
 * Takes the place of the map when there is no API key or the maps API can't be loaded or refuses
 * the key.
 */
import { LocationOffIcon } from '@/assets/icons/legacy/LocationOffIcon'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './Map.module.css'

export function MapUnavailable() {
  const label = useLabel()
  return (
    <InfoMessage
      icon={<LocationOffIcon />}
      title={label('Something went wrong, data not loaded')}
      infoMessageClasses={styles.unavailable}
      data-testid="map-unavailable"
    />
  )
}
