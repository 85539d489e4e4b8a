/*
 * Grey-box style placeholders, hidden from screen readers: width takes a CSS width, and the square
 * variant only adds a class to the plain one.
 */
import { classNames } from '@/helpers/classNames'
import styles from './Skeleton.module.css'

interface SkeletonProps {
  width?: string
  className?: string
}

export function Skeleton({ width = '100%', className }: SkeletonProps) {
  return <span aria-hidden="true" className={classNames(styles.skeleton, className)} style={{ width }} />
}

export function SkeletonSquare({ className, ...rest }: SkeletonProps) {
  return <Skeleton {...rest} className={classNames(styles.square, className)} />
}
