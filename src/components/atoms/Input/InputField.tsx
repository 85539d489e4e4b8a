import { useEffect, useImperativeHandle, useRef, type InputHTMLAttributes, type Ref } from 'react'
import { Input as AriaInput } from 'react-aria-components/Input'
import { ClearIcon } from '@/assets/icons/legacy/ClearIcon'
import { IconButton } from '@/components/atoms/IconButton/IconButton'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import { useFieldText } from './useFieldText'
import styles from './Input.module.css'

type NativeAttributes = InputHTMLAttributes<HTMLInputElement>

export interface InputFieldProps extends Pick<
  NativeAttributes,
  | 'id'
  | 'name'
  | 'min'
  | 'max'
  | 'step'
  | 'pattern'
  | 'readOnly'
  | 'size'
  | 'multiple'
  | 'title'
  | 'placeholder'
  | 'disabled'
  | 'aria-label'
  | 'aria-labelledby'
  | 'aria-describedby'
  | 'aria-required'
> {
  autocomplete?: NativeAttributes['autoComplete']
  autocorrect?: NativeAttributes['autoCorrect']
  /** "none" for what has to be typed exactly, as phones begin with a capital letter otherwise. */
  autocapitalize?: NativeAttributes['autoCapitalize']
  enterkeyhint?: NativeAttributes['enterKeyHint']
  inputmode?: NativeAttributes['inputMode']
  minlength?: number
  maxlength?: number
  value?: string
  onInputChange?: (text: string) => void
  /** Debounce time of `onInputChange`, in milliseconds. */
  debounce?: number
  isResetable?: boolean
  isValid?: boolean
  hasError?: boolean
  /** Whether the field has a frame; false for use inside another one. */
  withBackground?: boolean
  inputRef?: Ref<HTMLInputElement>
  /** Puts the focus into the field when it appears: for the first one of a dialog. */
  takesFocus?: boolean
  onFocus?: () => void
  onBlur?: () => void
  'data-cy'?: string
  'data-testid'?: string
}

const REFOCUS_DELAY = 100

/** The text field of an `Input`, with its frame and clear button. */
export function InputField({
  type,
  autocomplete,
  autocorrect,
  autocapitalize,
  enterkeyhint,
  inputmode,
  minlength,
  maxlength,
  value,
  onInputChange,
  debounce,
  isResetable = true,
  isValid = false,
  hasError = false,
  withBackground = true,
  inputRef,
  takesFocus = false,
  clearText,
  'data-testid': testId,
  ...native
}: InputFieldProps & {
  type?: string
  /** The accessible name of the clear button. */
  clearText?: string
}) {
  const field = useRef<HTMLInputElement>(null)
  useImperativeHandle(inputRef, () => field.current as HTMLInputElement, [])
  useEffect(() => {
    if (takesFocus) field.current?.focus({ preventScroll: true })
  }, [takesFocus])
  const { text, change, clear, ...wordEvents } = useFieldText({ value, debounce, onInputChange })
  const isClearable = isResetable && text !== '' && !native.readOnly && !native.disabled

  return (
    <>
      <AriaInput
        {...native}
        {...wordEvents}
        ref={field}
        className={styles.input}
        type={type}
        autoComplete={autocomplete}
        autoCorrect={autocorrect}
        autoCapitalize={autocapitalize}
        enterKeyHint={enterkeyhint}
        inputMode={inputmode}
        minLength={minlength}
        maxLength={maxlength}
        aria-invalid={hasError || undefined}
        value={text}
        onChange={event => change(event.target.value)}
        data-testid={testId}
      />
      {isClearable && (
        <IconButton
          icon={ClearIcon}
          iconProps={{ title: 'Reset input title', 'data-cy': 'input-action-reset' }}
          aria-label="reset"
          description={clearText}
          className={styles.inlineButton}
          // The Tab key leads on to the next field, where the next blank would press this button.
          tabIndex={-1}
          preventFocusOnPress
          onClick={() => {
            clear()
            setTimeout(() => field.current?.focus(), REFOCUS_DELAY)
          }}
          data-testid={partId(testId, 'reset-button')}
        />
      )}
      <span
        className={classNames(
          styles.frame,
          withBackground && styles.background,
          isValid && styles.valid,
          hasError && styles.invalid,
        )}
        data-testid={partId(testId, 'styling')}
      />
    </>
  )
}
