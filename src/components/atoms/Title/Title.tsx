/*
 * Renders text in a chosen HTML element with a chosen class of the type scale, so that meaning and
 * look are picked separately. Each constant object shares its name with a union type of its
 * values, so callers may pass `TitleTag.H2` or plain `'h2'`.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './Title.module.css'

export const TitleTag = {
  H1: 'h1',
  H2: 'h2',
  H3: 'h3',
  H4: 'h4',
  H5: 'h5',
  H6: 'h6',
  SPAN: 'span',
  PARAGRAPH: 'p',
} as const
export type TitleTag = (typeof TitleTag)[keyof typeof TitleTag]

/** Each value names a class of the type scale. */
export const TitleSize = {
  HEADLINEL: 'headlineL',
  HEADLINES: 'headlineS',
  HEADLINEXS: 'headlineXS',
  SUBTITLES: 'subtitleS',
  BODYMDEFAULT: 'bodyMDefault',
  BODYMBOLD: 'bodyMBold',
  BODYSBOLD: 'bodySBold',
  BODYSDEFAULT: 'bodySDefault',
} as const
export type TitleSize = (typeof TitleSize)[keyof typeof TitleSize]

interface TitleProps {
  tag?: TitleTag
  size?: TitleSize
  id?: string
  /** Shown at the end of the line. */
  suffix?: ReactNode
  className?: string
  children?: ReactNode
  'data-cy'?: string
  'data-testid'?: string
}

/**
 * Props not named here, such as `id` and the test attributes, go onto the element itself. The
 * children get a span of their own only beside a truthy suffix; with 0 or an empty string as
 * suffix they are rendered alone.
 */
export function Title({
  tag: Tag = TitleTag.SPAN,
  size = TitleSize.HEADLINEXS,
  suffix,
  className,
  children,
  ...attributes
}: TitleProps) {
  return (
    <Tag className={classNames('Title', styles.title, size, className)} {...attributes}>
      {suffix ? (
        <>
          <span className={styles.text}>{children}</span>
          <span className={styles.suffix}>{suffix}</span>
        </>
      ) : (
        children
      )}
    </Tag>
  )
}
