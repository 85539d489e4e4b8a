/*
 * Draws a contact as a list item: its name as a heading, then a nested list with one entry per
 * action, which is left out when there are no actions. An action's icon and text look the same
 * everywhere; only the element around them depends on the host and on the action's external flag.
 */
import { Link } from '@/components/atoms/Link/Link'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { useMsTeams } from '@/helpers/hooks/useMsTeams'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'
import styles from './ContactItem.module.css'
import { ContactItemControl } from './ContactItemControl'
import type { ContactAction } from './getContactActions'

interface ContactItemProps {
  title: string
  items: ContactAction[]
}

/** Inside Teams the links don't open, so the actions are plain text there. */
export function ContactItem({ title, items }: ContactItemProps) {
  const label = useContactsTranslation('ContactList')
  const { isRunningInTeams } = useMsTeams()

  const renderAction = ({ icon, text, to, labelKey, external }: ContactAction) => {
    // The translated label serves twice, as the title of the icon and as the start of the link's
    // name. With the label "call" and the text "555" the link is named "call 555"; an empty text
    // is dropped, so no trailing blank remains.
    const title = label(labelKey)
    const content = <ContactItemControl icon={icon} text={text} title={title} />
    if (isRunningInTeams) return <span className={styles.action}>{content}</span>
    // Screen readers would read a blank at every place where the text may wrap.
    const link = { 'aria-label': [title, text].filter(Boolean).join(' '), className: styles.action }
    if (external)
      return (
        <a href={to} {...link}>
          {content}
        </a>
      )
    return (
      <Link to={to} {...link}>
        {content}
      </Link>
    )
  }

  return (
    <li className={styles.contact}>
      <Title tag={TitleTag.H3} size={TitleSize.BODYSBOLD} className={styles.name}>
        {title}
      </Title>
      {items.length > 0 && (
        <ul className={styles.actions}>
          {items.map(action => (
            <li key={action.labelKey}>{renderAction(action)}</li>
          ))}
        </ul>
      )}
    </li>
  )
}
