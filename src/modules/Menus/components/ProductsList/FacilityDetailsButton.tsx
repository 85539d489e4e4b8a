/*
 * Renders a button and the facility modal it opens, and keeps the open state itself. The modal is
 * mounted only while the toggle is on, so dismissing it removes it altogether.
 */
import { InformationIcon } from '@/assets/icons/legacy/InformationIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { BREAKPOINTS, Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { FacilityModal, type FacilityDataItem } from '@/modules/Facilities/frontDoor'

/** Opens what there is to know of a facility; narrow windows have room for its icon alone. */
export function FacilityDetailsButton({ facility, label }: { facility: FacilityDataItem; label: Label }) {
  const { logUserSteps } = useUserStepsInsightsLogging()
  const modal = useToggle()
  // The comparison is strict: a window exactly `BREAKPOINTS.L` wide still shows the text.
  const isNarrow = useWindowSize().width < BREAKPOINTS.L
  // The same text is either visible or passed on for screen readers, so the button has a name at
  // both widths.
  const buttonText = label('Ref: Facility details')
  const openModal = () => {
    // Logged here rather than in the modal, so each press of the button counts as one opening and
    // dismissing adds nothing.
    logUserSteps({ event: UserSteps.OpenedFacilityModal })
    modal.toggleOn()
  }
  return (
    <>
      <Button
        look={ButtonLook.TERTIARY}
        size={Size.SMALL}
        affix={InformationIcon}
        srOnlyText={isNarrow ? buttonText : undefined}
        onClick={openModal}
      >
        {!isNarrow && buttonText}
      </Button>
      {modal.state && <FacilityModal facility={facility} label={label} onDismiss={modal.toggleOff} />}
    </>
  )
}
