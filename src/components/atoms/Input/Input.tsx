/*
 * Builds a complete form field around `InputField`: label, icons on both sides, state icons, a
 * password toggle and messages below. It keeps no text itself; `value` and `onInputChange` pass
 * through to the inner field, and the only state here is whether a password is shown. One id is
 * the base for the ids of the label and the messages, by which the field gets its accessible name
 * and description.
 */
import { useId, useState, type ComponentType, type ReactNode } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import { ErrorfillIcon } from '@/assets/icons/legacy/ErrorfillIcon'
import { EyeIcon } from '@/assets/icons/legacy/EyeIcon'
import { EyeSlashIcon } from '@/assets/icons/legacy/EyeSlashIcon'
import { FilledCheckCircleIcon } from '@/assets/icons/legacy/FilledCheckCircleIcon'
import { FieldMessage } from '@/components/atoms/FieldMessage/FieldMessage'
import { markRequired } from '@/components/atoms/Form/requiredMark'
import { IconButton } from '@/components/atoms/IconButton/IconButton'
import { InputType, Position } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import { InputField, type InputFieldProps } from './InputField'
import styles from './Input.module.css'

export interface InputIcon {
  /**
   * Drawn with `aria-hidden`, so an icon must not be the only carrier of a meaning.
   */
  icon: ComponentType<DrawingProps>
  position: Position
  className?: string
  'data-testid'?: string
}

/**
 * The omitted attributes are worked out here from the label, the placeholder and `required`.
 */
export interface InputProps extends Omit<
  InputFieldProps,
  'aria-label' | 'aria-labelledby' | 'aria-required'
> {
  inputLabel?: string
  /** Only marks the field as required; validation is up to the form. */
  required?: boolean
  inputType?: InputType
  icons?: InputIcon[]
  /**
   * Always part of the field's description, whether or not there is an error.
   */
  statusMessage?: ReactNode
  /** Neutral text below the status message. */
  inputMsg?: ReactNode
}

export function Input({
  inputLabel,
  required,
  id: givenId,
  inputType,
  placeholder = '',
  icons = [],
  statusMessage,
  inputMsg,
  'aria-describedby': describedBy,
  'data-testid': testId,
  ...field
}: InputProps) {
  const label = useLabel()
  const ownId = useId()
  // The base of the related ids: a given `room` makes `input_room` for the field,
  // `input_room-label`, `input_room-status` and `input_room-message`. Without a given id, the one
  // from `useId` keeps two fields on a page apart.
  const id = `input_${givenId ?? ownId}`
  const [isRevealed, setIsRevealed] = useState(false)
  const isPassword = inputType === InputType.PASSWORD
  // Passwords and email addresses are case-sensitive or typed exactly, so automatic capitals are
  // turned off; an `autocapitalize` from the caller is spread later and wins.
  const isExact = isPassword || inputType === InputType.EMAIL
  // These are read here but stay in `field`, as the inner field needs them too. The password
  // toggle depends on this `value`, so it does not appear for text that the caller does not pass
  // back.
  const { hasError, isValid, value } = field

  // Icons on the same side keep the order of the array. The index serves as key, since an entry
  // has no id of its own.
  const drawIcons = (position: Position) =>
    icons
      .filter(entry => entry.position === position)
      .map(({ icon: Icon, className = 'icon_primary', 'data-testid': iconId }, index) => (
        <Icon
          key={index}
          aria-hidden
          className={classNames(styles.icon, className)}
          data-testid={partId(iconId, 'input-icon')}
        />
      ))

  // With both a label and a placeholder, `aria-labelledby` lists the label's id and then the
  // field's own, whose `aria-label` is the placeholder: "Room", required, with "e.g. 4.12" is read
  // as "Room * e.g. 4.12". With just one of them, `aria-label` holds it. The status element is
  // rendered even when empty, so its id is listed unconditionally, while the id of the neutral
  // message is listed only if there is one.
  return (
    <div className={styles.container}>
      {inputLabel && (
        <label
          id={`${id}-label`}
          htmlFor={id}
          className="formElementLabel"
          data-testid={partId(testId, 'input-label')}
        >
          {markRequired(inputLabel, required)}
        </label>
      )}
      <div className={styles.row} data-testid={partId(testId, 'input-wrapper')}>
        {drawIcons(Position.LEFT)}
        <InputField
          title={placeholder || inputLabel}
          autocapitalize={isExact ? 'none' : undefined}
          {...field}
          id={id}
          type={isPassword && isRevealed ? InputType.TEXT : inputType}
          placeholder={placeholder}
          aria-label={placeholder || inputLabel}
          // The accessible name consists of the visible label and the placeholder.
          aria-labelledby={inputLabel && placeholder ? `${id}-label ${id}` : undefined}
          aria-required={required}
          aria-describedby={classNames(`${id}-status`, inputMsg && `${id}-message`, describedBy)}
          clearText={`${label('clear')} ${inputLabel ?? ''} ${label('input field')}`}
          data-testid={partId(testId, 'input-field')}
        />
        {drawIcons(Position.RIGHT)}
        {hasError && (
          <StateIcon
            icon={ErrorfillIcon}
            className="icon_danger_filled"
            text={label('Wrong input icon')}
            data-testid={partId(testId, 'input-error-icon')}
          />
        )}
        {isValid && (
          <StateIcon
            icon={FilledCheckCircleIcon}
            className="icon_success_filled"
            text={label('Correct input icon')}
            data-testid={partId(testId, 'input-valid-icon')}
          />
        )}
        {isPassword && value && (
          <IconButton
            icon={isRevealed ? EyeSlashIcon : EyeIcon}
            iconProps={{ className: 'clickable icon_primary_filled' }}
            aria-label={label(isRevealed ? 'Hide input text icon' : 'Show input text icon')}
            className={styles.inlineButton}
            preventFocusOnPress
            onClick={() => setIsRevealed(!isRevealed)}
            data-testid={partId(testId, isRevealed ? 'input-eye-slash-button' : 'input-eye-fill-button')}
          />
        )}
      </div>
      <FieldMessage
        id={`${id}-status`}
        className={classNames(
          styles.message,
          isValid && styles.validMessage,
          hasError && styles.errorMessage,
        )}
        data-testid={partId(testId, 'input-status-message')}
      >
        {statusMessage}
      </FieldMessage>
      {inputMsg && (
        <p id={`${id}-message`} className={styles.message} data-testid={partId(testId, 'input-message')}>
          {inputMsg}
        </p>
      )}
    </div>
  )
}

interface StateIconProps {
  icon: ComponentType<DrawingProps>
  className: string
  text: string
  'data-testid'?: string
}

/**
 * The drawing is hidden from screen readers and the text from view, so the state reaches both
 * kinds of user once.
 */
const StateIcon = ({ icon: Icon, className, text, 'data-testid': testId }: StateIconProps) => (
  <>
    <Icon aria-hidden className={classNames(styles.icon, className)} data-testid={testId} />
    <span className="sr-only">{text}</span>
  </>
)
