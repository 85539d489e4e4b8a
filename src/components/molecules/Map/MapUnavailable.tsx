import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { useLabel } from '@/helpers/hooks/useLabel'

export function MapUnavailable() {
  const label = useLabel()
  return <InfoMessage title={label('Something went wrong, data not loaded')} data-testid="map-unavailable" />
}
