import { Fragment } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './ContactItem.module.css'
import type { ContactAction } from './getContactActions'

interface ContactItemControlProps extends Pick<ContactAction, 'text' | 'icon'> {
  /** Says what the icon stands for. */
  title: string
}

const BEFORE_AT = /(?=@)/
const AFTER_DOT = /(?<=\.)/

/** What one way to reach a contact looks like; an e-mail address breaks at its "@" first, then at its dots. */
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
