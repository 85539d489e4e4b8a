/*
 * Shows the selected date range on a button and opens a modal in which another one can be marked.
 * Two spans are kept apart: the applied one, which follows the value passed in, and the marked
 * one, a draft for the modal. Opening copies the applied span into the draft, the calendar panel
 * updates the draft, and validating applies and reports it. The two shortcuts bypass the draft and
 * apply at once. Dismissing only closes the modal, and the next opening overwrites whatever was
 * marked.
 */
import { useState } from 'react'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { useGroupName } from '@/components/atoms/Form/useGroupName'
import { CalendarLoader } from '@/components/molecules/Calendar/CalendarLoader'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { Modal } from '@/components/molecules/Modal/Modal'
import { Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { useSyncedState } from '@/helpers/hooks/useSyncedState'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { lazyPart } from '@/helpers/lazyPart'
import styles from './DateRange.module.css'
import { ALL_DAYS, describeSpan, readSpan, today, type DaySpan, type SpanTexts } from './daySpan'

/**
 * The dynamic import lets the bundler split off the calendar panel. CalendarLoader stands in while
 * it loads, DataNotLoaded when loading fails.
 */
const RangePanel = lazyPart(() => import('./RangePanel'), { Waiting: CalendarLoader, Failed: DataNotLoaded })

/**
 * Below this window width the button shows its icon without the text.
 */
const TEXT_MIN_WIDTH = 425

interface DateRangeProps {
  id?: string
  modalTitle?: string
  label: Label
  languageCode?: string
  /** The selected range. The strings end in "Z" but hold local times. */
  currentDateRangeIso?: SpanTexts
  /** Called with the start and the end; both are null for all dates. */
  onChange?: (range: [Date | null, Date | null]) => void
  'data-testid'?: string
}

export function DateRange({
  id,
  modalTitle,
  label,
  languageCode,
  currentDateRangeIso,
  onChange,
  'data-testid': testId = 'date-range',
}: DateRangeProps) {
  const isNarrow = useWindowSize().width < TEXT_MIN_WIDTH
  const [isOpen, setIsOpen] = useState(false)
  const [span, setSpan] = useSyncedState(readSpan(currentDateRangeIso))
  // The span is only the initial value here; later changes reach the draft through open().
  const [marked, setMarked] = useState(span)
  // Also part of the button's aria-label, so the range is still read out when a narrow window
  // hides the text. There, the active look shows that a range is set.
  const text = describeSpan(span, label, languageCode)
  // One end is enough to count as marked, because the first press in the calendar reports a start
  // without an end.
  const isUnmarked = !marked.start && !marked.end
  const groupName = useGroupName(label('Ref: filter label: date'), isUnmarked)

  const open = () => {
    setMarked(span)
    setIsOpen(true)
  }
  // The common path of validation and the shortcuts; ALL_DAYS passes through it as a pair of
  // nulls.
  const apply = (chosen: DaySpan) => {
    setSpan(chosen)
    setIsOpen(false)
    onChange?.([chosen.start, chosen.end])
  }
  const validate = () => {
    // A draft with one end becomes a range of that single day: a start of 12 March without an end
    // gives 12 March for both. The missing end is filled with a copy, so that the two ends do not
    // share one mutable Date.
    const first = marked.start ?? marked.end
    if (first) apply({ start: first, end: marked.end ?? new Date(first) })
  }

  // Both test attributes get the same name, for example "date-range-modal-today" with the default
  // test id.
  const button = (name: string) => ({ 'data-testid': `${testId}-${name}`, 'data-cy': `${testId}-${name}` })

  return (
    <>
      <Button
        size={Size.SMALL}
        look={isOpen ? ButtonLook.SECONDARY_INLINE : ButtonLook.PRIMARY}
        affix={CalendarIcon}
        active={isNarrow && Boolean(span.start ?? span.end)}
        aria-label={`${label('Ref: Calendar')}. ${text} ${label('Ref: Selected')}`}
        onClick={open}
        {...button('button')}
      >
        {!isNarrow && text}
      </Button>
      <Modal
        id={id}
        isOpen={isOpen}
        title={modalTitle}
        onDismiss={() => setIsOpen(false)}
        {...button('modal')}
        footer={
          <SubmitButton
            size={Size.SMALL}
            fullWidth
            disabled={isUnmarked}
            onClick={validate}
            {...button('validate-btn')}
          >
            {label('Ref: Validate')}
          </SubmitButton>
        }
      >
        <div className={styles.shortcuts}>
          <Button look={ButtonLook.SECONDARY} onClick={() => apply(ALL_DAYS)} {...button('modal-all-dates')}>
            {label('Ref: All Dates')}
          </Button>
          <Button look={ButtonLook.SECONDARY} onClick={() => apply(today())} {...button('modal-today')}>
            {label('Ref: Today')}
          </Button>
        </div>
        <fieldset {...groupName} className={styles.calendar}>
          <RangePanel
            label={label}
            languageCode={languageCode}
            span={marked}
            onMark={setMarked}
            data-testid={testId}
          />
        </fieldset>
      </Modal>
    </>
  )
}
