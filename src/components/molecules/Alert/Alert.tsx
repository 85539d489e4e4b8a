import { useWasOpened } from '@/helpers/hooks/useWasOpened'
import { lazyPart } from '@/helpers/lazyPart'
import type { AlertProps } from './AlertLayer'

const AlertLayer = lazyPart(() => import('./AlertLayer'))

/** A small dialog with a message or question and up to two buttons. Its code loads when it first opens. */
export const Alert = (props: AlertProps) => useWasOpened(props.isOpen) && <AlertLayer {...props} />
