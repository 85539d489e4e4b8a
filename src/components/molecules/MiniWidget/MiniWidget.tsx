/*
 * Puts its children into a dark slider with dots, which can be swiped and moves on by one slide.
 */
import type { ReactNode } from 'react'
import { TitleSize } from '@/components/atoms/Title/Title'
import { classNames } from '@/helpers/classNames'
import { Slider } from '../Slider/Slider'
import styles from './MiniWidget.module.css'

interface MiniWidgetProps {
  /**
   * Becomes part of the slider's id, such as "slider_news" for "news", so it should be unique on
   * the page.
   */
  id: string
  title?: string
  /** Each child is a slide. */
  children?: ReactNode
  /**
   * Joins the widget's own class instead of replacing it.
   */
  className?: string
  'data-testid'?: string
}

/** A small widget that shows one slide at a time. */
export function MiniWidget({
  id,
  title,
  children,
  className,
  'data-testid': testId = 'miniWidget',
}: MiniWidgetProps) {
  return (
    <div className={classNames(styles.miniWidget, className)} data-testid={testId}>
      <Slider
        title={title}
        id={`slider_${id}`}
        slidesToShow={1}
        slidesToScroll={1}
        titleSize={TitleSize.SUBTITLES}
        dark
        dots
        swipe
      >
        {children}
      </Slider>
    </div>
  )
}
