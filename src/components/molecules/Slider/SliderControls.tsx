/*
 * Offers two ways to move the carousel, by arrows and by dots. Neither keeps state: both get the
 * current index, derive targets from it or from the step size, and hand these to `moveTo`. The new
 * index returns through the props and updates what is disabled or current.
 */
import { ChevronLeftIcon } from '@/assets/icons/legacy/ChevronLeftIcon'
import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import styles from './Slider.module.css'

interface SliderControlsProps {
  index: number
  /**
   * The highest index for the first visible slide, not the index of the last slide.
   */
  lastIndex: number
  slidesToScroll: number
  /**
   * Takes targets beyond either end, since `useSlides` limits them. The arrows count on this when
   * less than a full step is left.
   */
  moveTo: (index: number) => void
}

type SliderArrowsProps = SliderControlsProps & { dark: boolean; testId: string }

export function SliderArrows({ index, lastIndex, slidesToScroll, moveTo, dark, testId }: SliderArrowsProps) {
  const look = dark ? ButtonLook.SECONDARY_ON_PRIMARY : ButtonLook.SECONDARY
  return (
    <div className={styles.arrows}>
      <div data-testid={`${testId}-prevArrow`}>
        <Button
          size={Size.SMALL}
          look={look}
          affix={ChevronLeftIcon}
          srOnlyText="Carousel previous button"
          disabled={index === 0}
          onClick={() => moveTo(index - slidesToScroll)}
          data-testid={`${testId}-prevArrow-button`}
        />
      </div>
      <div data-testid={`${testId}-nextArrow`}>
        <Button
          size={Size.SMALL}
          look={look}
          affix={ChevronRightIcon}
          srOnlyText="Carousel next button"
          disabled={index === lastIndex}
          onClick={() => moveTo(index + slidesToScroll)}
          data-testid={`${testId}-nextArrow-button`}
        />
      </div>
    </div>
  )
}

/** One dot for each position that the arrows lead to. */
export function SliderDots({ index, lastIndex, slidesToScroll, moveTo }: SliderControlsProps) {
  // A last index of 4 with steps of 3 gives three dots, at 0, 3 and 4. The minimum pulls the last
  // one back from 6, and rounding up keeps the positions distinct, so they can serve as keys.
  const positions = Array.from({ length: Math.ceil(lastIndex / slidesToScroll) + 1 }, (_, dot) =>
    Math.min(dot * slidesToScroll, lastIndex),
  )
  return (
    <ul className={styles.dots}>
      {positions.map((position, dot) => (
        <li key={position}>
          <button
            type="button"
            aria-label={String(dot + 1)}
            aria-current={position === index}
            onClick={() => moveTo(position)}
          />
        </li>
      ))}
    </ul>
  )
}
