/*
 * Renders the input and the arrow button, and decides when the list opens: on typing, on a click
 * and, if wanted, on focus. Typed text goes up through onType and comes back as the text of the
 * surrounding ComboBox. Enter is handled by useEnter, which gets the search callbacks passed
 * through here.
 */
import { useContext, type ChangeEvent, type Ref } from 'react'
import { Button } from 'react-aria-components/Button'
import { ComboBoxStateContext } from 'react-aria-components/ComboBox'
import { Input } from 'react-aria-components/Input'
import { ArrowDownIcon } from '@/assets/icons/legacy/ArrowDownIcon'
import { ErrorfillIcon } from '@/assets/icons/legacy/ErrorfillIcon'
import { classNames } from '@/helpers/classNames'
import styles from './Select.module.css'
import { type EnteredText, useEnter } from './useEnter'

interface SelectFieldProps extends EnteredText {
  inputRef?: Ref<HTMLInputElement>
  placeholder?: string
  openMenuOnFocus?: boolean
  hasError: boolean
  onType: (text: string) => void
  'aria-required': boolean | undefined
  'aria-describedby': string
  'data-cy'?: string
  'data-testid'?: string
}

/** The text field of a select, which opens the list. */
export function SelectField({
  inputRef,
  isTyping,
  isLoading,
  selectMatch,
  waitingEnterRef,
  stopTyping,
  openMenuOnFocus,
  hasError,
  onType,
  'data-testid': testId,
  ...input
}: SelectFieldProps) {
  // Null outside a ComboBox, hence the optional calls below.
  const state = useContext(ComboBoxStateContext)
  const { cancelEnter, onKeyDownCapture } = useEnter({
    isTyping,
    isLoading,
    selectMatch,
    waitingEnterRef,
    stopTyping,
  })
  return (
    <div className={classNames(styles.field, hasError && styles.invalid)} data-testid={testId}>
      <Input
        {...input}
        ref={inputRef}
        className={styles.input}
        onChange={(event: ChangeEvent<HTMLInputElement>) => {
          // A waiting Enter was meant for the earlier text; left in place, it would choose an
          // option for the new one.
          cancelEnter()
          onType(event.target.value)
          // The combo box has a manual menu trigger, so typing opens the list only through this
          // call.
          state?.open(null, 'input')
        }}
        onKeyDownCapture={onKeyDownCapture}
        onFocus={() => {
          // Does nothing if the combo box already counts as focused.
          if (openMenuOnFocus && !state?.isFocused) state?.open(null, 'focus')
        }}
        onClick={event => {
          // Also reopens a list that was closed while the field kept the focus.
          state?.open(null, 'manual')
          // The next key press replaces the label of the selected option.
          if (!isTyping) event.currentTarget.select()
        }}
      />
      {hasError && <ErrorfillIcon aria-hidden className={classNames('icon_danger_filled', styles.icon)} />}
      <Button className={styles.opener}>
        <ArrowDownIcon aria-hidden className={classNames('icon_primary', styles.icon)} />
      </Button>
    </div>
  )
}
