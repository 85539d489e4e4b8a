import type { ReactNode } from 'react'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Button } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'
import { lazyPart } from '@/helpers/lazyPart'
import type { DayDialogProps } from './DayDialog'

const DayDialog = lazyPart(() => import('./DayDialog'))

interface DayButtonProps extends Pick<DayDialogProps, 'day' | 'getLimits' | 'onChange'> {
  /** The title of the calendar's modal. */
  title?: string
  /** The text for the selected day, shown beside the icon. */
  children?: ReactNode
  'data-testid'?: string
}

/** A button that opens a calendar to pick a day. */
export function DayButton({ title, children, 'data-testid': testId, ...choice }: DayButtonProps) {
  const label = useLabel()
  const calendar = useToggle()
  const name = label('calendar', { textTransform: 'capitalize' })
  return (
    <>
      <Button
        size={Size.SMALL}
        affix={CalendarIcon}
        srOnlyText={choice.day && label('calendar')}
        data-testid={testId}
        onClick={calendar.toggleOn}
      >
        {choice.day ? children : name}
      </Button>
      {calendar.state && <DayDialog {...choice} title={title ?? name} onDismiss={calendar.toggleOff} />}
    </>
  )
}
