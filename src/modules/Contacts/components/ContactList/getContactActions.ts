import type { ComponentType } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import { Email24Icon } from '@/assets/icons/line/Email24Icon'
import { Feedback24Icon } from '@/assets/icons/line/Feedback24Icon'
import { Phone24Icon } from '@/assets/icons/line/Phone24Icon'
import { pagePaths } from '../../config'
import type { DirectoryContact } from '../../types/contacts'

/** A way to reach a contact. */
export interface ContactAction {
  icon: ComponentType<DrawingProps>
  text: string
  to: string
  /** The text that says what the icon does. */
  labelKey: string
  /** Leaves the app, for the phone or the mail program. */
  external: boolean
}

/** An address may hold what would end it inside a link; its "@" has to stay. */
const encodeEmail = (email: string) => encodeURIComponent(email).replaceAll('%40', '@')

function getWritingAction({ name, email }: DirectoryContact, canSendMessages: boolean): ContactAction[] {
  const subject = `subject=${encodeURIComponent(name)}`
  if (email.includes('@'))
    return [
      {
        icon: Email24Icon,
        text: email,
        to: `mailto:${encodeEmail(email)}?${subject}`,
        labelKey: 'write (action to write an e-mail)',
        external: true,
      },
    ]
  if (!canSendMessages) return []
  return [
    {
      icon: Feedback24Icon,
      text: email,
      to: `${pagePaths.ContactForm}?${subject}`,
      labelKey: 'write (action to write a message)',
      external: false,
    },
  ]
}

/** Calls first; whoever has no e-mail address gets a message from here, where that is possible. */
export const getContactActions = (contact: DirectoryContact, canSendMessages: boolean): ContactAction[] => [
  ...(contact.phone
    ? [
        {
          icon: Phone24Icon,
          text: contact.phone,
          to: `tel:${contact.phone}`,
          labelKey: 'call (action to place a call)',
          external: true,
        },
      ]
    : []),
  ...getWritingAction(contact, canSendMessages),
]
