/*
 * Renders a button that opens the details of a facility in a modal. The modal is mounted only
 * while the toggle is on, so a closed one costs a list of such buttons nothing.
 */
import { InformationIcon } from '@/assets/icons/legacy/InformationIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'
import type { FacilityDataItem } from '../../api/api.types'
import { FacilityModal } from '../FacilityModal/lazyFacilityModal'

interface FacilityDetailsButtonProps {
  facility: FacilityDataItem
  label: Label
  /**
   * Without visible text the same words go to screen readers, so the button keeps its name.
   */
  isIconOnly?: boolean
  /**
   * Runs on each press before the modal opens; if it throws, the modal stays closed.
   */
  onOpen?: () => void
}

export function FacilityDetailsButton({
  facility,
  label,
  isIconOnly = false,
  onOpen,
}: FacilityDetailsButtonProps) {
  const modal = useToggle()
  const text = label('Ref: Facility details')
  const open = () => {
    onOpen?.()
    modal.toggleOn()
  }
  return (
    <>
      <Button
        look={ButtonLook.TERTIARY}
        size={Size.SMALL}
        affix={InformationIcon}
        srOnlyText={isIconOnly ? text : undefined}
        onClick={open}
      >
        {!isIconOnly && text}
      </Button>
      {modal.state && <FacilityModal facility={facility} label={label} onDismiss={modal.toggleOff} />}
    </>
  )
}
