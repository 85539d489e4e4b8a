/*
 * Lays out a title, a text and an optional button as the content of an error toast. The caller's
 * own toast options are spread last and so override the defaults: closeOnClick: false keeps the
 * toast open on a click.
 */
import type { ToastOptions } from 'react-toastify'
import { WarningIcon } from '@/assets/icons/legacy/WarningIcon'
import { TextButton } from '@/components/atoms/TextButton/TextButton'
import { toast } from '@/telemetry/toast'
import styles from './FailureToast.module.css'

/**
 * Accepts the toast library's options too; title, text and action are taken out before the rest is
 * passed on.
 */
interface Failure extends ToastOptions {
  title: string
  text: string
  /** A button, for example to retry. */
  action?: { text: string; onClick: () => void }
}

/** Shows an error toast for a user's action that has failed. */
export const toastFailure = ({ title, text, action, ...options }: Failure) =>
  toast.error(
    <div className={styles.notice}>
      <div>
        <p className="bodySBold">{title}</p>
        <p className="bodySDefault">{text}</p>
      </div>
      {action && <TextButton onClick={action.onClick}>{action.text}</TextButton>}
    </div>,
    {
      icon: <WarningIcon aria-hidden className="icon_danger_filled" />,
      closeOnClick: true,
      draggable: false,
      ...options,
    },
  )
