import type { ComponentType } from 'react'
import type { DrawingProps } from '@/assets/drawing'
import { Email24Icon } from '@/assets/icons/line/Email24Icon'
import { Feedback24Icon } from '@/assets/icons/line/Feedback24Icon'
import { Phone24Icon } from '@/assets/icons/line/Phone24Icon'
import { encodeEmail } from '@/helpers/encodeEmail'
import { pagePaths } from '../../config'
import type { DirectoryContact } from '../../types/contacts'

export interface ContactAction {
  icon: ComponentType<DrawingProps>
  text: string
  to: string
  /** The text key of the icon's title. */
  labelKey: string
  /** Opens the phone or mail program instead of a page of the client. */
  external: boolean
}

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

/** The phone number comes first. A contact without an e-mail address gets a link to the message form. */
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
