import { useWasOpened } from '@/helpers/hooks/useWasOpened'
import { lazyPart } from '@/helpers/lazyScreen'
import type { AlertProps } from './AlertLayer'

const AlertLayer = lazyPart(() => import('./AlertLayer'))

/** A question or a message that waits for the user; it loads when it first opens. */
export const Alert = (props: AlertProps) => useWasOpened(props.isOpen) && <AlertLayer {...props} />
