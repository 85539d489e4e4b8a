/*
 * A slider with one or two knobs, its limits printed below. The position is held in local state
 * that starts from `value`, and a move updates that state before it is reported to the caller.
 * Other slider props pass straight through.
 */
import { Slider, SliderFill, SliderThumb, SliderTrack, type SliderProps } from 'react-aria-components/Slider'
import { useSyncedState } from '@/helpers/hooks/useSyncedState'
import styles from './Range.module.css'

type RangeValue = number | number[]

/**
 * The props left out are either declared again below in a different form or set by the component
 * itself.
 */
interface RangeProps extends Omit<
  SliderProps<RangeValue>,
  'value' | 'defaultValue' | 'onChange' | 'minValue' | 'maxValue' | 'isDisabled' | 'className' | 'children'
> {
  /** Two numbers with `isDualKnobs`. */
  value?: RangeValue | undefined
  /**
   * Called for each change while a knob is being dragged, not just at the end.
   */
  onChange?: (value: RangeValue) => void
  min?: number | undefined
  max?: number | undefined
  /**
   * Needs a `value` of two numbers, as each knob reads its own by index.
   */
  isDualKnobs?: boolean
  disabled?: boolean
  /** Shown at the ends instead of `min` and `max`. */
  customMinLabel?: string | undefined
  customMaxLabel?: string | undefined
  /** Shows the value above the knob. */
  showLabel?: boolean
  ariaLabel?: string | undefined
  'data-testid'?: string | undefined
}

export function Range({
  value = 0,
  onChange,
  min = 0,
  max = 100,
  isDualKnobs = false,
  disabled = false,
  customMinLabel,
  customMaxLabel,
  showLabel = true,
  ariaLabel = 'Range input',
  ...slider
}: RangeProps) {
  // The slider shows this state rather than the prop, so a knob can move without waiting for the
  // caller to pass a new `value`.
  const [current, setCurrent] = useSyncedState(value)
  // Spreading `slider` first lets the explicit props win. For the pins, a single 5 is wrapped into
  // [5] while [2, 8] stays flat, so index 0 or 1 finds the number of its knob. An empty custom
  // label falls back to the limit.
  return (
    <Slider<RangeValue>
      {...slider}
      className={styles.range}
      aria-label={ariaLabel}
      minValue={min}
      maxValue={max}
      value={current}
      isDisabled={disabled}
      onChange={next => {
        setCurrent(next)
        onChange?.(next)
      }}
    >
      <SliderTrack className={styles.track}>
        <SliderFill className={styles.fill} />
        {(isDualKnobs ? [0, 1] : [0]).map(index => (
          <SliderThumb key={index} index={index} className={styles.knob}>
            {showLabel && <span className={styles.pin}>{[current].flat()[index]}</span>}
          </SliderThumb>
        ))}
      </SliderTrack>
      <div className={styles.limits}>
        <span>{customMinLabel || min}</span>
        <span>{customMaxLabel || max}</span>
      </div>
    </Slider>
  )
}
