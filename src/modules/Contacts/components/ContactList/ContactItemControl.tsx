/*
 * Draws the icon and the text of an action and marks the places where the text may wrap.
 */
import { Fragment } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './ContactItem.module.css'
import type { ContactAction } from './getContactActions'

interface ContactItemControlProps extends Pick<ContactAction, 'text' | 'icon'> {
  /** Describes the icon. */
  title: string
}

const BEFORE_AT = /(?=@)/
const AFTER_DOT = /(?<=\.)/

/** An e-mail address wraps before its "@" first, then after its dots. */
export const ContactItemControl = ({ text, title, icon: Icon }: ContactItemControlProps) => (
  <>
    <Icon title={title} className={styles.icon} />
    <span className={classNames('bodySDefault', styles.text)}>
      {text.split(BEFORE_AT).map((half, index) => (
        <span key={index} className={styles.half}>
          {half.split(AFTER_DOT).map((part, place) => (
            <Fragment key={place}>
              {place > 0 && <wbr />}
              {part}
            </Fragment>
          ))}
        </span>
      ))}
    </span>
  </>
)
