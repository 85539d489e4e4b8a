import { ModalOverlay as AriaModalOverlay, type ModalOverlayProps } from 'react-aria-components/Modal'
import { useInnerBack } from '@/helpers/hooks/useInnerBack'

/** What covers the page. Going back closes it, like Escape. */
export function ModalOverlay(props: ModalOverlayProps) {
  const { isOpen = false, onOpenChange, isKeyboardDismissDisabled } = props
  useInnerBack(isOpen && !isKeyboardDismissDisabled, () => onOpenChange?.(false))
  return <AriaModalOverlay {...props} />
}
