/*
 * Shows the contacts of the current site as a searchable page. The query and its data go to
 * ListPage, which is handed renderContacts to draw a list of contacts as one card of ContactItems.
 * Whether messages can be sent is worked out once here and passed on to getContactActions for each
 * contact.
 */
import { ContactsIllustration } from '@/assets/illustrations/ContactsIllustration'
import { Hint } from '@/components/atoms/Hint/Hint'
import { Card } from '@/components/molecules/Card/Card'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { isAwaited } from '@/helpers/screenQuery'
import { useSite } from '@/modules/Core/hooks/useSite'
import { SERVICE } from '@/modules/config/services'
import { checkIfServiceAvailable } from '@/modules/services'
import { useGetContactsQuery } from '../../api/contactsApi'
import { contactsConfig } from '../../config'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'
import type { DirectoryContact } from '../../types/contacts'
import { ContactItem } from './ContactItem'
import { ContactPlaceholders } from './ContactPlaceholders'
import { getContactActions } from './getContactActions'

/**
 * Shared by all renders, so the list keeps its identity while there is no data; a new array each
 * time would look like a change.
 */
const noContacts: DirectoryContact[] = []

export default function ContactList() {
  const label = useContactsTranslation('ContactList')
  const query = useGetContactsQuery(useSite()?.id ?? '')
  // The brand's setting and the feedback service must both allow it. Otherwise a contact without
  // an e-mail address gets no link for writing.
  const canSendMessages =
    contactsConfig().shouldDisplayFeedbackButton && checkIfServiceAvailable(SERVICE.FEEDBACK)

  const renderContacts = (contacts: DirectoryContact[]) =>
    contacts.length === 0 ? (
      <InfoMessage title={label('Your selection did not return any result.')} />
    ) : (
      <Card>
        <ul>
          {contacts.map(contact => (
            <ContactItem
              key={contact.id}
              title={contact.name}
              items={getContactActions(contact, canSendMessages)}
            />
          ))}
        </ul>
      </Card>
    )

  // After a change of site currentData is undefined until the new answer arrives, whereas data
  // would still hold the contacts of the previous site.
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      query={query}
      placeholders={<ContactPlaceholders />}
      items={query.currentData ?? noContacts}
      customListRenderer={renderContacts}
      search={{ searchableKeys: ['name', 'phone', 'email'] }}
      illustration={<ContactsIllustration />}
    >
      {!isAwaited(query) && <Hint text={label('Ref: Hint message')} />}
    </ListPage>
  )
}
