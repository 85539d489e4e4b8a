import { useWasOpened } from '@/helpers/hooks/useWasOpened'
import { lazyPart } from '@/helpers/lazyPart'
import type { ModalProps } from './ModalLayer'
import { ColumnLayout, RowLayout } from './ModalLayouts'

const ModalLayer = lazyPart(() => import('./ModalLayer'))

/** A modal dialog. Its code loads when it first opens. */
export const Modal = (props: ModalProps) => useWasOpened(props.isOpen) && <ModalLayer {...props} />

Modal.ColumnLayout = ColumnLayout
Modal.RowLayout = RowLayout
