import { classNames } from '@/helpers/classNames'
import styles from './ContactItem.module.css'
import type { ContactAction } from './getContactActions'

interface ContactItemControlProps extends Pick<ContactAction, 'text' | 'icon'> {
  /** Says what the icon stands for. */
  title: string
}

/** What one way to reach a contact looks like. */
export const ContactItemControl = ({ text, title, icon: Icon }: ContactItemControlProps) => (
  <>
    <Icon title={title} className={styles.icon} />
    <span className={classNames('bodySDefault', styles.text)}>{text}</span>
  </>
)
