import type { ReactNode } from 'react'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Button } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'
import { lazyPart } from '@/helpers/lazyScreen'
import type { DayDialogProps } from './DayDialog'

const DayDialog = lazyPart(() => import('./DayDialog'))

interface DayButtonProps extends Pick<DayDialogProps, 'day' | 'getLimits' | 'onChange'> {
  /** Of the window with the calendar. */
  title?: string
  /** Names the chosen day, beside the icon. */
  children?: ReactNode
  'data-testid'?: string
}

/** Opens a calendar for the choice of another day. */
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
