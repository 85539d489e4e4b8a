/*
 * Renders a labelled text area with an optional character count and a message below. The text is
 * kept in local state that starts from value and also follows the user's typing, so the count is
 * right before the caller passes the text back. Each change updates that state first and then goes
 * to onChange. An effect derives the invalid state from the length, and styles and aria-invalid
 * follow it.
 */
import { useEffect, useId, useState, type ChangeEvent, type ComponentProps, type ReactNode } from 'react'
import { TextArea as AriaTextArea } from 'react-aria-components/TextArea'
import { ErrorfillIcon } from '@/assets/icons/legacy/ErrorfillIcon'
import { FieldMessage } from '@/components/atoms/FieldMessage/FieldMessage'
import { markRequired } from '@/components/atoms/Form/requiredMark'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useSyncedState } from '@/helpers/hooks/useSyncedState'
import { partId } from '@/helpers/partId'
import styles from './Textarea.module.css'

export interface TextareaProps extends Omit<
  ComponentProps<'textarea'>,
  'className' | 'style' | 'value' | 'onChange' | 'maxLength' | 'required'
> {
  /**
   * Without it, the placeholder becomes the accessible name.
   */
  label?: string
  value?: string
  /** Only marks the field as required; validation is up to the form. */
  required?: boolean
  /**
   * Only adds a style; it doesn't switch off the invalid state.
   */
  isValid?: boolean
  /**
   * The error icon depends on this alone, so a text that is merely too long gets the invalid style
   * without the icon.
   */
  hasError?: boolean
  /** A message below the text area, in place of the one about a text that is too long. */
  comment?: ReactNode
  /** Shows a character count and says when a text is longer, but doesn't prevent it. */
  maxlength?: number
  onChange?: (event: ChangeEvent<HTMLTextAreaElement>, text: string) => void
  'data-testid'?: string
}

export function Textarea({
  label: name,
  id: givenId,
  placeholder,
  value = '',
  required,
  isValid = false,
  hasError = false,
  comment,
  maxlength,
  onChange,
  'data-testid': testId,
  ...rest
}: TextareaProps) {
  const label = useLabel()
  const ownId = useId()
  // The ids of the label and the message are built from this one, which ties them to the text
  // area.
  const id = givenId ?? ownId
  const [text, setText] = useSyncedState(value)
  // Counts UTF-16 units, so an emoji such as 😀 counts as 2.
  const count = text.length
  // Set only by the change handler, so an initially empty text, or one cleared through value,
  // isn't reported as missing.
  const [isEmptied, setIsEmptied] = useState(false)
  const [isInvalid, setIsInvalid] = useSyncedState(hasError)

  // The length check overrides `hasError` until the caller changes that.
  useEffect(() => {
    // With maxlength 5, 6 characters are invalid, and so are 0 once the user has deleted the text.
    // Without maxlength, hasError alone decides.
    if (maxlength !== undefined) setIsInvalid(count > maxlength || (isEmptied && count === 0))
  }, [count, isEmptied, maxlength, setIsInvalid])

  // Kept apart from isInvalid, since an emptied text is invalid too but must not get the message
  // about length.
  const isTooLong = maxlength !== undefined && count > maxlength
  const message = comment || (isTooLong && label('Ref: Text too long', { replace: { max: maxlength } }))

  const change = (event: ChangeEvent<HTMLTextAreaElement>) => {
    // The new text; the outer variable of the same name still holds the one last rendered.
    const text = event.target.value
    setText(text)
    setIsEmptied(text === '')
    onChange?.(event, text)
  }

  return (
    <div className={classNames(styles.textarea, isValid && styles.valid, isInvalid && styles.invalid)}>
      {(name || maxlength !== undefined) && (
        <div className={styles.headline}>
          {name && (
            <label id={`${id}-label`} htmlFor={id} className="bodySBold">
              {markRequired(name, required)}
            </label>
          )}
          {maxlength !== undefined && (
            <span className={classNames('captionDefault', styles.counter)}>{`${count} / ${maxlength}`}</span>
          )}
        </div>
      )}
      <div className={styles.frame} data-text={text}>
        <AriaTextArea
          title={placeholder ?? name}
          {...rest}
          id={id}
          className={styles.area}
          placeholder={placeholder}
          value={text}
          onChange={change}
          aria-labelledby={name && `${id}-label`}
          aria-label={name ? undefined : placeholder}
          aria-required={required}
          aria-invalid={isInvalid || undefined}
          aria-describedby={`${id}-label-message`}
          data-testid={testId}
        />
        {hasError && <ErrorfillIcon aria-hidden className={classNames('icon_danger_filled', styles.icon)} />}
      </div>
      <FieldMessage
        id={`${id}-label-message`}
        className={classNames('bodySDefault', styles.message)}
        data-testid={partId(testId, 'message')}
      >
        {message}
      </FieldMessage>
    </div>
  )
}
