/*
 * Turns a frame and fixed SVG content into a component that callers can resize, recolour and name.
 */
import type { ComponentProps, ReactNode } from 'react'
import './drawings.css'

export interface DrawingProps extends ComponentProps<'svg'> {
  title?: string | undefined
  titleId?: string | undefined
}

export type Frame = Pick<DrawingProps, 'width' | 'height' | 'viewBox' | 'fill' | 'preserveAspectRatio'>

export const square = (size: number): Frame => frame(size, size)

/**
 * The view box repeats the size, so one unit is one pixel until a caller sets another width or
 * height.
 */
export const frame = (width: number, height: number): Frame => ({
  width,
  height,
  viewBox: `0 0 ${width} ${height}`,
})

/**
 * Creates the component of a drawing. All instances share the elements in `parts`; props override the attributes in
 * `root`.
 */
export function drawing(root: Frame, parts: ReactNode) {
  // Without a title or label, screen readers skip the drawing. The caller's attributes are spread
  // last, so an explicit `aria-hidden` wins.
  return function Drawing({ title, titleId, ...attributes }: DrawingProps) {
    return (
      <svg
        xmlns="http://www.w3.org/2000/svg"
        fill="none"
        aria-labelledby={titleId}
        aria-hidden={title || attributes['aria-label'] ? undefined : true}
        {...root}
        {...attributes}
      >
        {title ? <title id={titleId}>{title}</title> : null}
        {parts}
      </svg>
    )
  }
}
