import { Link } from '@/components/atoms/Link/Link'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { BREAKPOINTS } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useMsTeams } from '@/helpers/hooks/useMsTeams'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'
import styles from './ContactItem.module.css'
import type { ContactAction } from './getContactActions'

interface ContactItemProps {
  /** The contact's name. */
  title: string
  items: ContactAction[]
}

/** A contact with the ways to reach it. The Teams host opens none of them, so there they are texts alone. */
export function ContactItem({ title, items }: ContactItemProps) {
  const label = useContactsTranslation('ContactList')
  const { isRunningInTeams } = useMsTeams()
  const { width } = useWindowSize()
  /** On a phone there is room for what can be pressed beside the name, not for its text. */
  const showsTexts = width >= BREAKPOINTS.M || isRunningInTeams

  const drawAction = ({ icon: Icon, text, to, labelKey, external }: ContactAction) => {
    const name = label(labelKey)
    const content = (
      <>
        <Icon aria-hidden className={styles.icon} />
        {text && <span className="sr-only">{name}</span>}
        <span className={showsTexts ? styles.text : 'sr-only'}>{text || name}</span>
      </>
    )
    if (isRunningInTeams) return <span className={styles.action}>{content}</span>
    if (external)
      return (
        <a href={to} className={styles.action}>
          {content}
        </a>
      )
    return (
      <Link to={to} className={styles.action}>
        {content}
      </Link>
    )
  }

  return (
    <li className={classNames(styles.contact, showsTexts && styles.withTexts)}>
      <Title tag={TitleTag.H3} size={TitleSize.BODYSBOLD} className={styles.name}>
        {title}
      </Title>
      {items.length > 0 && (
        <ul className={styles.actions}>
          {items.map(action => (
            <li key={action.labelKey}>{drawAction(action)}</li>
          ))}
        </ul>
      )}
    </li>
  )
}
