/*
 * Draws the inside of an alert: the texts, optional fields and up to two buttons. The field values
 * are kept here, and button presses as well as Enter go through `press`, which hands them to the
 * handler and then decides about closing. Closing itself is up to the owner, who must react to
 * `onDismiss`.
 */
import { useId, useState, type ReactNode } from 'react'
import { Dialog } from 'react-aria-components/Dialog'
import { Button, ButtonLook, type ButtonProps } from '@/components/atoms/Button/Button'
import { Form } from '@/components/atoms/Form/Form'
import { classNames } from '@/helpers/classNames'
import { AlertInputs, type AlertInput } from './AlertInputs'
import styles from './Alert.module.css'

type AlertValues = Record<string, string>

/** Gets the values of the alert's text fields. The alert stays open if it returns false. */
type Handler = (values: AlertValues) => unknown

/**
 * A plain string is short for a button that only dismisses. `onClick` can't be given, because
 * `press` takes its place; other button props are passed on.
 */
type AlertButton =
  string | (Omit<ButtonProps, 'children' | 'onClick'> & { text: ReactNode; handler?: Handler })

export interface AlertDialogProps {
  header?: ReactNode
  message?: ReactNode
  /** The first two are shown. Enter in a text field presses the last of them. */
  buttons?: AlertButton[]
  inputs?: AlertInput[]
  onDismiss?: () => void
  className?: string
  'data-testid'?: string
}

const MAX_BUTTONS = 2

/** Mounted only while the alert is open, so that the fields start empty each time. */
export function AlertDialog({
  header,
  message,
  buttons = ['OK'],
  inputs = [],
  onDismiss,
  className,
  'data-testid': testId = 'alert',
}: AlertDialogProps) {
  const textId = useId()
  // Runs once, at mounting. Each field starts as an empty string, so a handler finds a key even
  // for a field that was never touched.
  const [values, setValues] = useState<AlertValues>(() =>
    Object.fromEntries(inputs.map(({ name }) => [name, ''])),
  )
  // Cut before any other use, so with three buttons Enter presses the second, not the third. With
  // an empty list `at(-1)` gives undefined, and Enter just dismisses.
  const shownButtons = buttons
    .slice(0, MAX_BUTTONS)
    .map(button => (typeof button === 'string' ? { text: button } : button))

  // Only a strict `false` keeps the alert open. A promise is not awaited, so an async handler
  // closes the alert at once whatever it resolves to. If the handler throws, `onDismiss` is not
  // reached.
  function press({ handler }: { handler?: Handler } = {}) {
    const answer = handler?.(values)
    if (answer !== false) onDismiss?.()
    return answer
  }

  return (
    <Dialog
      role="alertdialog"
      aria-label="Alert Dialog"
      aria-describedby={textId}
      className={classNames(styles.dialog, className)}
      data-testid={testId}
    >
      <div className={styles.content}>
        <div id={textId} className={styles.texts}>
          {header && <div className={classNames('bodyMBold', styles.header)}>{header}</div>}
          {message && <div className="bodySDefault">{message}</div>}
        </div>
        {inputs.length > 0 && (
          <Form onSubmit={() => press(shownButtons.at(-1))}>
            <AlertInputs
              inputs={inputs}
              values={values}
              onChange={(name, value) => setValues(current => ({ ...current, [name]: value }))}
              testId={testId}
            />
          </Form>
        )}
      </div>
      <div className={styles.buttons}>
        {shownButtons.map(({ text, handler, ...props }, index) => {
          // For an alert with the test id `alert`, the id `leave` gives `alert-button-leave`. A
          // missing id, or one equal to the alert's own, gives `alert-button-default`.
          const buttonId = props['data-testid']
          return (
            <Button
              key={index}
              look={ButtonLook.TERTIARY}
              {...props}
              className={classNames(styles.button, props.className)}
              data-testid={`${testId}-button-${buttonId && buttonId !== testId ? buttonId : 'default'}`}
              onClick={() => press({ handler })}
            >
              {text}
            </Button>
          )
        })}
      </div>
    </Dialog>
  )
}
