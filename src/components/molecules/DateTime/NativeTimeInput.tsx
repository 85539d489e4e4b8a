import { useSyncedState } from '@/helpers/hooks/useSyncedState'
import styles from './DateTime.module.css'

interface NativeTimeInputProps {
  value: string
  name: string | undefined
  onChange: (time: string) => void
}

/** An invisible input over the field, so that a tap opens the device's own time picker. */
export function NativeTimeInput({ value, name, onChange }: NativeTimeInputProps) {
  const [time, setTime] = useSyncedState(value)
  return (
    <input
      type="time"
      className={styles.native}
      aria-label={name}
      value={time}
      onChange={event => {
        const picked = event.target.value
        setTime(picked)
        if (picked) onChange(picked)
      }}
      data-testid="invisible-time-input"
    />
  )
}
