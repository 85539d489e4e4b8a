import { Fragment } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './ContactItem.module.css'
import type { ContactAction } from './getContactActions'

interface ContactItemControlProps extends Pick<ContactAction, 'text' | 'icon'> {
  /** Says what the icon stands for. */
  title: string
}

/** What one way to reach a contact looks like; a narrow window breaks an e-mail address at its "@". */
export const ContactItemControl = ({ text, title, icon: Icon }: ContactItemControlProps) => (
  <>
    <Icon title={title} className={styles.icon} />
    <span className={classNames('bodySDefault', styles.text)}>
      {text.split(/(?=@)/).map((part, index) => (
        <Fragment key={index}>
          {index > 0 && <wbr />}
          {part}
        </Fragment>
      ))}
    </span>
  </>
)
