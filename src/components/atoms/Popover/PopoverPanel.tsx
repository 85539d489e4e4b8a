import { Popover, type PopoverProps } from 'react-aria-components/Popover'
import styles from './Popover.module.css'

export default function PopoverPanel(
  props: Pick<PopoverProps, 'triggerRef' | 'isOpen' | 'onOpenChange' | 'children'>,
) {
  return <Popover {...props} placement="top" className={styles.panel} />
}
