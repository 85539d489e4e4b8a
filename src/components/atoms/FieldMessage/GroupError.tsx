import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import { FieldMessage } from './FieldMessage'
import styles from './FieldMessage.module.css'

/** What is wrong with a group of choices, which has no message of its own. */
export const GroupError = ({ children }: { children: ReactNode }) => (
  <FieldMessage className={classNames('bodySDefault', styles.error)}>{children}</FieldMessage>
)
