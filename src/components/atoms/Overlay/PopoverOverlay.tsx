import { useContext } from 'react'
import { OverlayTriggerStateContext } from 'react-aria-components/Dialog'
import { Popover, PopoverContext, type PopoverProps } from 'react-aria-components/Popover'
import { useInnerBack } from '@/helpers/hooks/useInnerBack'

/** A panel beside a control, such as the list of a select. Going back closes it, like Escape. */
export function PopoverOverlay(props: PopoverProps) {
  const { isOpen = false, onOpenChange } = props
  const isOfSelect = useContext(PopoverContext) !== null
  const nearestState = useContext(OverlayTriggerStateContext)
  // A select renders its list once more, hidden. That copy would find the state of a dialog around the select.
  const select = isOfSelect ? nearestState : null
  useInnerBack(select?.isOpen ?? isOpen, () => (select ? select.close() : onOpenChange?.(false)))
  return <Popover {...props} />
}
