import { generatePath } from 'react-router'
import { Store24Icon } from '@/assets/icons/line/Store24Icon'
import { Photo } from '@/components/molecules/ItemPicture/Photo'
import { Tile } from '@/components/molecules/Tile/Tile'
import type { Label } from '@/helpers/hooks/useLabel'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import type { FacilityDataItem } from '../../api/api.types'
import { pagePaths } from '../../config'
import { getFacilityType } from '../../helpers/getFacilityType'
import { getImageFromType } from '../../helpers/getImageFromType'
import { getPhoto } from '../../helpers/getPhoto'
import { useOffering } from '../../hooks/useOffering'
import { FacilityType } from '../../types/types'

interface FacilityTileProps {
  facility: FacilityDataItem
  label: Label
}

/**
 * A missing type and a type name that the table doesn't know both count as `Undefined`.
 */
const TYPES_WITHOUT_OFFERING: FacilityType[] = [FacilityType.Undefined, FacilityType.NonFoodNonRetail]

export function FacilityTile({ facility, label }: FacilityTileProps) {
  const { id, title, externalUrl } = facility
  const openOffering = useOffering(facility)
  const { logUserSteps } = useUserStepsInsightsLogging()
  const facilityType = getFacilityType(facility)
  // An external link is enough by itself: a `NonFoodNonRetail` place with a link gets the action,
  // one without doesn't.
  const hasOffering = externalUrl || !TYPES_WITHOUT_OFFERING.includes(facilityType)

  // Some languages need capitals within a text, such as German for its nouns.
  const isEnglish = useLanguage().currentLanguageCode.startsWith('en')
  // Lowercase applies to codes such as "en-GB"; for "de" no transformation is asked for.
  const offeringText = label('See the offering', { textTransform: isEnglish ? 'lowercase' : undefined })
  const offering = {
    name: offeringText,
    icon: <Store24Icon aria-hidden title={offeringText} />,
    onClick: () => {
      // Logged before the jump, which may leave this screen.
      logUserSteps({ event: UserSteps.OrderPageRedirectionTriggered })
      openOffering()
    },
  }
  return (
    <Tile
      title={title}
      image={<Photo src={getPhoto(facility)} title={title} standIn={getImageFromType(facilityType)} />}
      actions={hasOffering ? [offering] : []}
      to={generatePath(pagePaths.FacilityDetails, { id })}
      onOpen={() => logUserSteps({ event: UserSteps.FacilityDetailsPageOpened })}
    />
  )
}
