/*
 * Joins a small button and a facility's modal through one toggle, which the button switches on and
 * the modal's dismissal switches off.
 */
import { InformationIcon } from '@/assets/icons/legacy/InformationIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'
import { FacilityModal, type FacilityDataItem } from '@/modules/Facilities/frontDoor'

/** Opens when the facility is open and how to reach it. */
export function FacilityDetails({ facility, label }: { facility: FacilityDataItem; label: Label }) {
  // The modal is mounted only while this is on, so each opening starts afresh.
  const modal = useToggle()
  return (
    <>
      <Button look={ButtonLook.TERTIARY} size={Size.SMALL} affix={InformationIcon} onClick={modal.toggleOn}>
        {label('Ref: Facility details')}
      </Button>
      {modal.state && <FacilityModal facility={facility} label={label} onDismiss={modal.toggleOff} />}
    </>
  )
}
