/*
 * Lets the user raise or lower a number in steps of one between two bounds. The number is kept in
 * local state that starts from `value`, and both buttons go through one function that updates it
 * and tells the caller. The bounds are kept by disabling the buttons, not by that function. The
 * shown number is also passed on to be announced.
 */
import type { MouseEvent } from 'react'
import { MinusSignIcon } from '@/assets/icons/legacy/MinusSignIcon'
import { PlusSignIcon } from '@/assets/icons/legacy/PlusSignIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useAnnouncement } from '@/helpers/hooks/useAnnouncement'
import { useSyncedState } from '@/helpers/hooks/useSyncedState'
import { partId } from '@/helpers/partId'
import styles from './QuantitySetter.module.css'

export interface QuantitySetterProps {
  value?: number | string
  min?: number
  max?: number
  onChange?: (event: MouseEvent, detail: { quantity: number }) => void
  /**
   * Called without arguments after `onChange`, for callers that care only about the direction;
   * `decrement` is its counterpart.
   */
  increment?: () => void
  decrement?: () => void
  displayInline?: boolean
  displayBig?: boolean
  /** Always shows `value`, even if the quantity has been changed here. */
  showOnlyParentValue?: boolean
  disableDecrement?: boolean
  disableIncrement?: boolean
  /** Presses call only `onAddOrQuantityButtonClick`, and don't change the quantity. */
  preventCallback?: boolean
  /** Despite its name, this hides the decrement button and the number while the quantity is at its minimum. */
  showDecrementAtMinQuantity?: boolean
  /**
   * Put before the button labels, as in "Tea - more", so that the buttons of several rows can be
   * told apart. Without it, the label stands alone.
   */
  itemName?: string
  increaseLabel?: string
  decreaseLabel?: string
  onAddOrQuantityButtonClick?: () => void
  'data-testid'?: string
}

/**
 * Takes the leading whole number: "3" gives 3 and 2.7 gives 2. Undefined and text without a number
 * give `NaN`, which becomes 0.
 */
const asNumber = (value: number | string | undefined) => Number.parseInt(String(value), 10) || 0

export function QuantitySetter({
  value,
  min = 0,
  max = Infinity,
  onChange,
  increment,
  decrement,
  displayInline = false,
  displayBig = false,
  showOnlyParentValue = false,
  disableDecrement = false,
  disableIncrement = false,
  preventCallback = false,
  showDecrementAtMinQuantity = false,
  itemName,
  increaseLabel = '+',
  decreaseLabel = '−',
  onAddOrQuantityButtonClick,
  'data-testid': testId,
}: QuantitySetterProps) {
  const [quantity, setQuantity] = useSyncedState(asNumber(value))
  // The bounds below are tested against `quantity`, not against this. With `showOnlyParentValue`
  // and a `value` of 2, a press on plus sets the quantity to 3 while 2 stays visible until the
  // caller passes a new value.
  const shown = showOnlyParentValue ? value : quantity
  useAnnouncement(String(shown))

  // Doesn't check the bounds itself. With a maximum of 3, a press at 2 reports 3, and the next
  // render disables the plus button.
  const change = (event: MouseEvent, step: number, tell?: () => void) => {
    // Comes before the check on `preventCallback`, since it is the one callback that still runs
    // then.
    onAddOrQuantityButtonClick?.()
    if (preventCallback) return
    setQuantity(quantity + step)
    // Adds the step again because `quantity` keeps its old value until the next render.
    onChange?.(event, { quantity: quantity + step })
    tell?.()
  }

  // With `showDecrementAtMinQuantity` and a minimum of 0, only the plus button is there at 0; from
  // 1 on, the minus button and the number join it.
  return (
    <div
      className={classNames(styles.setter, displayInline && styles.inline, displayBig && styles.big)}
      data-testid={partId(testId, 'wrapper')}
    >
      {(quantity > min || !showDecrementAtMinQuantity) && (
        <>
          <Button
            look={ButtonLook.SECONDARY_INLINE}
            size={Size.SMALL}
            affix={MinusSignIcon}
            aria-label={[itemName, decreaseLabel].filter(Boolean).join(' - ')}
            disabled={quantity <= min || disableDecrement}
            data-testid={partId(testId, 'decrement-button')}
            onClick={event => change(event, -1, decrement)}
          />
          <span className={styles.quantity} data-testid={partId(testId, 'value')}>
            {shown}
          </span>
        </>
      )}
      <Button
        look={ButtonLook.SECONDARY_INLINE}
        size={Size.SMALL}
        affix={PlusSignIcon}
        aria-label={[itemName, increaseLabel].filter(Boolean).join(' - ')}
        disabled={quantity >= max || disableIncrement}
        data-testid={partId(testId, 'increment-button')}
        onClick={event => change(event, 1, increment)}
      />
    </div>
  )
}
