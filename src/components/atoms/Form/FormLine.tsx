/*
 * Wraps its children in a block with the `mb-M` class, to which a given `className` is added.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'

interface FormLineProps {
  children?: ReactNode
  className?: string
  'data-testid'?: string
}

export const FormLine = ({ children, className, 'data-testid': testId }: FormLineProps) => (
  <div className={classNames('mb-M', className)} data-testid={partId(testId, 'form-line')}>
    {children}
  </div>
)
