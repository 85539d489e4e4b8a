import { useId, type ReactNode, type Ref } from 'react'
import { ComboBox } from 'react-aria-components/ComboBox'
import { Label } from 'react-aria-components/Label'
import { FieldMessage } from '@/components/atoms/FieldMessage/FieldMessage'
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
  /** Only says so; the form decides. */
  required?: boolean
  placeholder?: string
  /** What the open list shows when nothing matches. */
  noOptionsMessage?: ReactNode | ((typed: TypedText) => ReactNode)
  formatOptionLabel?: (option: Option, typed: TypedText) => ReactNode
  onInputChange?: (typed: string) => void
  filterOption?: (option: Option, typed: string) => boolean
  /** Whether the options for the typed text are still on their way. */
  isLoading?: boolean
  disabled?: boolean
  /** Where the open list is drawn; above the whole page by default. */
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

/** An option is known by its place in the list, a selected one that is not on offer by its value. */
function getKey<Option extends SelectOption>(options: Option[], selected: Option | undefined) {
  if (!selected) return null
  const place = options.indexOf(selected)
  return place === -1 ? `not on offer: ${selected.value}` : place
}

/** A searchable select, with its label and the line below it. */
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

  return (
    <ComboBox
      {...rest}
      aria-label={text ? undefined : placeholder}
      items={search.foundOptions}
      inputValue={search.shownText}
      selectedKey={getKey(options, selected)}
      onSelectionChange={key => {
        const option = typeof key === 'number' && options[key]
        if (option) onChange?.(option)
        search.stopTyping()
      }}
      onOpenChange={isOpen => {
        if (!isOpen) search.stopTyping()
      }}
      // By itself it would open again when a chosen option that is not on offer takes the place of the typed text.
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
          {text}
          {required && ' *'}
        </Label>
      )}
      <SelectField
        inputRef={inputRef}
        placeholder={placeholder}
        isTyping={search.typed !== ''}
        isLoading={isLoading}
        chooseMeant={() => {
          const option = search.findMeant()
          if (option) onChange?.(option)
          return option !== undefined
        }}
        openMenuOnFocus={openMenuOnFocus}
        hasError={hasError}
        onType={search.type}
        aria-required={required}
        aria-describedby={message ? messageId : undefined}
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
