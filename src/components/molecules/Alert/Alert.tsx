import { useState, useSyncExternalStore, type MouseEvent, type ReactNode } from 'react'
import { Dialog } from 'react-aria-components/Dialog'
import { Modal, ModalOverlay } from 'react-aria-components/Modal'
import { Button, ButtonLook, type ButtonProps } from '@/components/atoms/Button/Button'
import { classNames } from '@/helpers/classNames'
import { isolatedLayer } from '../Modal/isolatedLayer'
import { AlertInputs, type AlertInput } from './AlertInputs'
import styles from './Alert.module.css'

export { AlertPortal } from './AlertPortal'

type AlertValues = Record<string, string>

export type AlertButton =
  | string
  | (Omit<ButtonProps, 'children' | 'onClick'> & {
      text: ReactNode
      /** Gets the values of the alert's text fields; returning false keeps the alert open. */
      handler?: (values: AlertValues) => unknown
    })

interface AlertProps {
  isOpen: boolean
  portalId?: string
  header?: ReactNode
  message?: ReactNode
  /** The first two are shown. */
  buttons?: AlertButton[]
  inputs?: AlertInput[]
  onDismiss?: () => void
  disableCloseOnClickAway?: boolean
  className?: string
  'data-testid'?: string
}

const MAX_BUTTONS = 2

const ignoreChanges = () => () => undefined

/** The place where alerts are drawn, also when it is mounted together with the alert. */
const usePortal = (portalId: string) =>
  useSyncExternalStore(ignoreChanges, () => document.getElementById(portalId))

export function Alert({
  isOpen,
  portalId = 'alert-portal',
  header,
  message,
  buttons = ['OK'],
  inputs = [],
  onDismiss,
  disableCloseOnClickAway = false,
  className,
  'data-testid': testId = 'alert',
}: AlertProps) {
  const portal = usePortal(portalId)
  const [values, setValues] = useState<AlertValues>(() =>
    Object.fromEntries(inputs.map(({ name }) => [name, ''])),
  )
  if (!portal) return null

  const dismissFromBackdrop = (event: MouseEvent) => {
    if (event.target === event.currentTarget && !disableCloseOnClickAway) onDismiss?.()
  }

  return (
    <ModalOverlay
      className={styles.overlay}
      isOpen={isOpen}
      onOpenChange={() => onDismiss?.()}
      isKeyboardDismissDisabled={disableCloseOnClickAway}
      onMouseDown={dismissFromBackdrop}
      render={isolatedLayer}
      UNSTABLE_portalContainer={portal}
    >
      <Modal className={styles.modal}>
        <Dialog
          role="alertdialog"
          aria-label="Alert Dialog"
          className={classNames(styles.dialog, className)}
          data-testid={testId}
        >
          <div className={styles.content}>
            {header && <div className={classNames('bodyMBold', styles.header)}>{header}</div>}
            {message && <div className={classNames('bodySDefault', styles.message)}>{message}</div>}
            <AlertInputs
              inputs={inputs}
              values={values}
              onChange={(name, value) => setValues(current => ({ ...current, [name]: value }))}
              testId={testId}
            />
          </div>
          <div className={styles.buttons}>
            {buttons.slice(0, MAX_BUTTONS).map((button, index) => {
              const { text, handler, ...props } = typeof button === 'string' ? { text: button } : button
              const buttonId = props['data-testid']
              return (
                <Button
                  key={index}
                  look={ButtonLook.TERTIARY}
                  {...props}
                  className={classNames(styles.button, props.className)}
                  data-testid={`${testId}-button-${buttonId && buttonId !== testId ? buttonId : 'default'}`}
                  onClick={() => {
                    const answer = handler?.(values)
                    if (answer !== false) onDismiss?.()
                    return answer
                  }}
                >
                  {text}
                </Button>
              )
            })}
          </div>
        </Dialog>
      </Modal>
    </ModalOverlay>
  )
}
