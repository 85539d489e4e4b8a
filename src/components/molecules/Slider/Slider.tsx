/*
 * Lays children out in equal slides on a track and shifts the track to show some of them. Settings
 * are resolved for the window's width first, because they decide how children are grouped and how
 * far the track can go. `useSlides` owns the index; arrows, dots and swipes all change it through
 * the same `moveTo`, which keeps it in range. The index then sets the shift, the slides that are
 * inert and the announcement for screen readers.
 */
import { Children, type ReactNode } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { classNames } from '@/helpers/classNames'
import { decodeCharacterReferences } from '@/helpers/decodeCharacterReferences'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { SliderArrows, SliderDots } from './SliderControls'
import { DEFAULT_SETTINGS, type ResponsiveSettings, type SliderSettings } from './sliderSettings'
import { useSlideAnnouncement } from './useSlideAnnouncement'
import { useSlides } from './useSlides'
import { useSwipe, type SwipeDirection } from './useSwipe'
import styles from './Slider.module.css'

interface SliderProps extends Partial<SliderSettings> {
  title?: string
  /** The end of the title's test id. */
  id?: string
  /**
   * Called for swipes only, not for arrows or dots, and also when the carousel is already at its
   * end.
   */
  onSwipe?: (direction: SwipeDirection) => void
  responsiveSettings?: ResponsiveSettings[]
  /** Shown after the title. */
  topCorner?: ReactNode
  /** For dark backgrounds. */
  dark?: boolean
  titleSize?: TitleSize
  children?: ReactNode
  'data-testid'?: string
}

/**
 * The last group may be shorter: 7 items in threes become 3, 3 and 1. No items give no groups.
 */
function chunk<Item>(items: Item[], size: number) {
  const count = Math.ceil(items.length / size)
  return Array.from({ length: count }, (_, index) => items.slice(index * size, (index + 1) * size))
}

/** A carousel with arrows, dots and swipe gestures. It stops at the last slide. */
export function Slider({
  title,
  id,
  onSwipe,
  responsiveSettings = [],
  topCorner,
  dark = false,
  titleSize = TitleSize.HEADLINEXS,
  children,
  'data-testid': testId = 'slider',
  ...ownSettings
}: SliderProps) {
  const { width } = useWindowSize()
  // The smallest breakpoint that is not below the window's width wins. With 480 and 768, a width
  // of 600 takes 768, and a width of 1000 takes neither.
  const fitting = responsiveSettings
    .toSorted((a, b) => a.breakpoint - b.breakpoint)
    .find(({ breakpoint }) => width <= breakpoint)
  // Later spreads win: a matching breakpoint overrides the component's props, and these override
  // the defaults.
  const settings = { ...DEFAULT_SETTINGS, ...ownSettings, ...fitting?.settings }
  const { slidesToShow, slidesToScroll, slidesPerRow } = settings

  // `toArray` leaves out null, undefined and booleans, so conditional children make no empty
  // slides, and it gives the rest keys.
  const slides = chunk(Children.toArray(children), settings.rows * slidesPerRow)
  // The highest index that the first visible slide can have: 7 slides with 3 visible give 4. If
  // all fit, it is 0.
  const lastIndex = Math.max(0, slides.length - slidesToShow)
  const { index, moveTo, stopClickWhileMoving } = useSlides(lastIndex)
  const track = useSlideAnnouncement(index)
  // Content follows the finger, so a swipe to the left goes forward. The target may lie out of
  // range, as `moveTo` limits it.
  const swipe = useSwipe(direction => {
    moveTo(direction === 'left' ? index + slidesToScroll : index - slidesToScroll)
    onSwipe?.(direction)
  })

  const canMove = lastIndex > 0
  const controls = { index, lastIndex, slidesToScroll, moveTo }
  // With 4 visible slides and index 2, the track shifts by -50%. Slides outside the visible range
  // are inert, which keeps focus and clicks off them; `useSlideAnnouncement` relies on that mark
  // to find the visible headings.
  return (
    <div className={classNames(styles.slider, dark && styles.dark)} data-testid={testId}>
      {(title || canMove) && (
        <div className={styles.top} data-testid={`slider-above-container-${testId}`}>
          {title && (
            <Title tag={TitleTag.H2} size={titleSize} data-testid={`slider-above-title-${id}`}>
              {decodeCharacterReferences(title)}
            </Title>
          )}
          {topCorner}
          {canMove && <SliderArrows {...controls} dark={dark} testId={testId} />}
        </div>
      )}
      <div className={styles.view} data-testid={`slider--${testId}`} {...(settings.swipe && swipe)}>
        <div
          ref={track}
          className={classNames(styles.track, settings.adaptiveHeight && styles.adaptiveHeight)}
          style={{ translate: `${(-100 * index) / slidesToShow}%` }}
        >
          {slides.map((items, position) => (
            <div
              key={position}
              className={styles.slide}
              style={{
                flexBasis: `${100 / slidesToShow}%`,
                gridTemplateColumns: `repeat(${slidesPerRow}, minmax(0, 1fr))`,
              }}
              inert={position < index || position >= index + slidesToShow}
              onClickCapture={stopClickWhileMoving}
            >
              {items}
            </div>
          ))}
        </div>
      </div>
      {settings.dots && canMove && <SliderDots {...controls} />}
    </div>
  )
}
