import {
  Children,
  useEffect,
  useRef,
  useState,
  type KeyboardEvent,
  type ReactNode,
  type RefObject,
} from 'react'
import { SearchIcon } from '@/assets/icons/legacy/SearchIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Input } from '@/components/atoms/Input/Input'
import { Card } from '@/components/molecules/Card/Card'
import { InputType, Position, Size } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import styles from './SearchBar.module.css'

export interface SearchBarProps {
  searchString?: string
  /** Called with the debounced text, and with an empty one when the search is cleared or closed. */
  handleChange?: (text: string) => void
  placeholder?: string
  debounce?: number
  /** In narrow windows, collapses the field to a button if there is something to its `right`. */
  collapsible?: boolean
  right?: ReactNode
  above?: ReactNode
  below?: ReactNode
  /** Shows the search bar in a sticky card. */
  withCardWrapper?: boolean
  withBackground?: boolean
  readOnly?: boolean
  handleClick?: () => void
  /** Called for Enter and Space. The field is then read-only and works like a button. */
  handleKeyDown?: () => void
  focusOnRender?: boolean
  /** The accessible name of the button that opens a collapsed search. */
  srOnlyText?: string
  'data-testid'?: string
}

const DEBOUNCE_TIME = 333
const FIRST_FOCUS_DELAY = 800
const OPENED_FOCUS_DELAY = 100
const ICONS = [{ icon: SearchIcon, position: Position.LEFT, 'data-testid': 'search' }]

export function SearchBar({
  searchString,
  handleChange,
  placeholder,
  debounce = DEBOUNCE_TIME,
  collapsible = false,
  right,
  above,
  below,
  withCardWrapper = false,
  withBackground,
  readOnly = false,
  handleClick,
  handleKeyDown,
  focusOnRender = false,
  srOnlyText,
  'data-testid': testId,
}: SearchBarProps) {
  const label = useLabel()
  const input = useRef<HTMLInputElement>(null)
  const opener = useRef<HTMLButtonElement>(null)
  const [isOpen, setIsOpen] = useState(false)
  const [closings, setClosings] = useState(0)
  const companions = Children.toArray(right)
  const isFoldable = collapsible && companions.length > 0

  useFocusAfter(input, FIRST_FOCUS_DELAY, focusOnRender)
  useFocusAfter(input, OPENED_FOCUS_DELAY, isOpen)
  // The close button disappears with the field, so the focus moves to the button that opens it.
  useEffect(() => {
    if (closings > 0) opener.current?.focus()
  }, [closings])

  const close = () => {
    setIsOpen(false)
    setClosings(closings + 1)
    handleChange?.('')
  }

  const bar = (
    <div className={classNames('search', styles.search)} data-testid={partId(testId, 'wrapper')}>
      {above}
      <div
        className={classNames(styles.row, isFoldable && (isOpen ? styles.open : styles.closed))}
        data-testid={partId(testId, 'horizontal-wrapper')}
      >
        {isFoldable && (
          <span className={styles.opener}>
            <Button
              ref={opener}
              look={ButtonLook.SECONDARY}
              size={Size.SMALL}
              affix={SearchIcon}
              srOnlyText={srOnlyText ?? label('Ref: Open search')}
              data-cy="open-search-button"
              data-testid={partId(testId, 'open-search-button')}
              onClick={() => setIsOpen(true)}
            />
          </span>
        )}
        <div
          role="presentation"
          className={styles.field}
          onClick={handleClick}
          onKeyDownCapture={handleKeyDown && (event => pressField(event, handleKeyDown))}
        >
          <Input
            // The new key after closing discards typed text that has not been reported yet.
            key={closings}
            inputRef={input}
            inputType={InputType.SEARCH}
            enterkeyhint="search"
            inputmode="search"
            minlength={1}
            icons={ICONS}
            placeholder={placeholder ?? label('Search')}
            value={searchString}
            readOnly={readOnly || Boolean(handleKeyDown)}
            withBackground={withBackground}
            debounce={debounce}
            data-cy="input-search"
            data-testid={testId}
            onInputChange={handleChange}
          />
        </div>
        {isFoldable && (
          <span className={styles.closer}>
            <Button
              look={ButtonLook.SECONDARY}
              size={Size.SMALL}
              srOnlyText={label('Ref: Close search')}
              data-cy="close-search-button"
              data-testid={partId(testId, 'close-search-button')}
              onClick={close}
            >
              {label('close')}
            </Button>
          </span>
        )}
        {companions.length > 0 && <div className={styles.right}>{companions}</div>}
      </div>
      {below}
    </div>
  )

  return withCardWrapper ? <Card className={styles.card}>{bar}</Card> : bar
}

/** Makes the field react to the keys of a button. All others keep their effect, such as Tab. */
function pressField(event: KeyboardEvent, press: () => void) {
  if (event.key !== 'Enter' && event.key !== ' ') return
  event.preventDefault()
  event.stopPropagation()
  press()
}

function useFocusAfter(input: RefObject<HTMLInputElement | null>, delay: number, isWanted: boolean) {
  useEffect(() => {
    const timer = isWanted ? setTimeout(() => input.current?.focus(), delay) : undefined
    return () => clearTimeout(timer)
  }, [input, delay, isWanted])
}
