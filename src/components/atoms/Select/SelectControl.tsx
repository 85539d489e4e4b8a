import { useId, useRef, type ReactNode, type Ref } from 'react'
import { ComboBox } from 'react-aria-components/ComboBox'
import { Label } from 'react-aria-components/Label'
import { FieldMessage } from '@/components/atoms/FieldMessage/FieldMessage'
import { markRequired } from '@/components/atoms/Form/requiredMark'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import { OptionList } from './OptionList'
import styles from './Select.module.css'
import { SelectField } from './SelectField'
import type { SelectOption } from './selectOption'
import { useOptionSearch } from './useOptionSearch'

interface TypedText {
  inputValue: string
}

export interface SelectControlProps<Option extends SelectOption> {
  label?: string
  options: Option[]
  onChange?: (option: Option) => unknown
  /** Only marks the field as required; validation is up to the form. */
  required?: boolean
  placeholder?: string
  /** Shown in the open list when no option matches. */
  noOptionsMessage?: ReactNode | ((typed: TypedText) => ReactNode)
  formatOptionLabel?: (option: Option, typed: TypedText) => ReactNode
  onInputChange?: (typed: string) => void
  filterOption?: (option: Option, typed: string) => boolean
  /** Whether the options for the typed text are still loading. */
  isLoading?: boolean
  disabled?: boolean
  /** The container of the open list. Default: the page's body. */
  menuPortalTarget?: HTMLElement | null
  openMenuOnFocus?: boolean
  'data-cy'?: string
  'data-testid'?: string
}

interface ControlState<Option> {
  selected: Option | undefined
  message?: ReactNode
  hasError?: boolean
  id?: string
  name?: string
  inputRef?: Ref<HTMLInputElement>
  onBlur?: () => void
  className?: string
}

/** Options are keyed by their index, a selected option that is not in the list by its value. */
function getKey<Option extends SelectOption>(options: Option[], selected: Option | undefined) {
  if (!selected) return null
  const place = options.indexOf(selected)
  return place === -1 ? `not on offer: ${selected.value}` : place
}

/** A searchable select with a label and a message. */
export function SelectControl<Option extends SelectOption>({
  label: text,
  options,
  onChange,
  required,
  placeholder,
  noOptionsMessage,
  formatOptionLabel,
  onInputChange,
  filterOption,
  isLoading = false,
  disabled,
  menuPortalTarget,
  openMenuOnFocus,
  selected,
  message,
  hasError = false,
  inputRef,
  'data-cy': dataCy,
  'data-testid': testId,
  ...rest
}: SelectControlProps<Option> & ControlState<Option>) {
  const label = useLabel()
  const search = useOptionSearch({ options, selected, filterOption, onInputChange })
  const typed = { inputValue: search.typed }
  const messageId = useId()
  const waitingEnterRef = useRef(false)
  const stopTyping = () => {
    if (!waitingEnterRef.current) search.stopTyping()
  }
  /** Leaving the field chooses the selected option once more. Some lists make new options at every render. */
  const isNew = (option: Option) => option.value !== selected?.value

  return (
    <ComboBox
      {...rest}
      aria-label={text ? undefined : placeholder}
      items={search.foundOptions}
      inputValue={search.shownText}
      selectedKey={getKey(options, selected)}
      onSelectionChange={key => {
        const option = typeof key === 'number' && options[key]
        if (option && isNew(option)) {
          waitingEnterRef.current = false
          onChange?.(option)
        }
        stopTyping()
      }}
      onOpenChange={isOpen => {
        if (!isOpen) stopTyping()
      }}
      // By default the list would open again when the label of a selected option that is not in the list replaces the
      // typed text.
      menuTrigger="manual"
      allowsEmptyCollection
      isDisabled={disabled}
      isInvalid={hasError}
      data-cy={partId(dataCy, 'wrapper')}
      data-testid={partId(testId, 'wrapper')}
    >
      {text && (
        <Label
          className="formElementLabel"
          data-cy={partId(dataCy, 'label')}
          data-testid={partId(testId, 'label')}
        >
          {markRequired(text, required)}
        </Label>
      )}
      <SelectField
        inputRef={inputRef}
        placeholder={placeholder}
        isTyping={search.typed !== ''}
        isLoading={isLoading}
        selectMatch={() => {
          const option = search.findMatch()
          if (option && isNew(option)) onChange?.(option)
          return option !== undefined
        }}
        waitingEnterRef={waitingEnterRef}
        stopTyping={stopTyping}
        openMenuOnFocus={openMenuOnFocus}
        hasError={hasError}
        onType={search.type}
        aria-required={required}
        aria-describedby={messageId}
        data-cy={dataCy}
        data-testid={partId(testId, 'input-wrapper')}
      />
      <FieldMessage
        id={messageId}
        className={hasError ? styles.errorMessage : styles.message}
        data-testid={partId(testId, 'message')}
      >
        {message}
      </FieldMessage>
      <OptionList
        options={search.foundOptions}
        onLoadMore={search.showMore}
        renderOption={option => formatOptionLabel?.(option, typed) ?? option.label}
        emptyMessage={
          typeof noOptionsMessage === 'function'
            ? noOptionsMessage(typed)
            : (noOptionsMessage ?? label('Ref: No options'))
        }
        UNSTABLE_portalContainer={menuPortalTarget ?? undefined}
      />
    </ComboBox>
  )
}
