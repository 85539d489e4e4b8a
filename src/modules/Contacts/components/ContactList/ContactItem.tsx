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
  const isWide = useWindowSize().width >= BREAKPOINTS.L
  /** On narrow windows the name has the line to itself, but for what can be pressed. */
  const showsTexts = isWide || isRunningInTeams

  const drawAction = ({ icon: Icon, text, to, labelKey, external }: ContactAction) => {
    const content = (
      <>
        <Icon aria-hidden className={styles.icon} />
        <span className="sr-only">{label(labelKey)}</span>
        <span className={showsTexts ? styles.text : 'sr-only'}>{text}</span>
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
