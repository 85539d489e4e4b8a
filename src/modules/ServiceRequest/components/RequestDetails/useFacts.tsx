/*
 * Turns a service request into the rows of its details page: labels with values, in display order.
 * Each call builds all the rows, and `hide` marks those that the brand, the setup options or a
 * missing value rule out. A request that is still undefined is read as an empty object, so the
 * rows exist before the data does. Times are written in the current language.
 */
import { AttachedFiles } from '@/components/molecules/AttachedFiles/AttachedFiles'
import { HtmlContent } from '@/components/molecules/HtmlContent/HtmlContent'
import type { ListItem } from '@/components/molecules/List/types'
import { renderAffectedPersonName } from '@/helpers/affectedPerson'
import { decodeCharacterReferences } from '@/helpers/decodeCharacterReferences'
import { formatReceivedTime } from '@/helpers/formatMoment'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { isLumora } from '@/modules/Core/helpers/brands'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { getLocationDisplayName } from '../../helpers/getLocationDisplayName'
import { useServiceRequestSetupOption } from '../../hooks/useServiceRequestSetupOption'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestDetails } from '../../types/serviceRequest'
import styles from './RequestDetails.module.css'

/**
 * When the request was raised for the logged-in user, the name comes from the login data instead
 * of the request, and `isUser` tells the renderer so.
 */
function useAffectedPerson(raisedFor: ServiceRequestDetails['raisedFor']) {
  const label = useServiceRequestTranslation('Details')
  const { user } = useLoginStatus()
  // Without `raisedFor` the left side is undefined, so for a user with a contact id this is false
  // and both name parts are undefined.
  const isUser = raisedFor?.contactId === user.contactId
  const person = isUser ? user : raisedFor
  return renderAffectedPersonName(person?.firstName, person?.lastName, undefined, label, isUser)
}

export function useFacts(request: ServiceRequestDetails | undefined): ListItem[] {
  const label = useServiceRequestTranslation('Details')
  const { currentLanguageCode } = useLanguage()
  const { user } = useLoginStatus()
  const isPersonShown = useServiceRequestSetupOption('enableAffectedPerson')
  const isPriorityHidden = useServiceRequestSetupOption('hidePriorityFields')
  const isPhoneHidden = useServiceRequestSetupOption('hidePhoneNumber')

  // An early return for a missing request would skip the hook in `useAffectedPerson` on some
  // renders, which React forbids; the empty object keeps the calls the same.
  const details: Partial<ServiceRequestDetails> = request ?? {}
  const { createdOn, targetStartDateDate, targetEndDateDate, images, site } = details
  const affectedPerson = useAffectedPerson(details.raisedFor)
  const location = getLocationDisplayName(details)
  // Also gets undefined: values are computed before `hide` is looked at, so a request without
  // target dates passes through here too.
  const toText = (date: string | undefined) => formatReceivedTime(date, currentLanguageCode)

  // Location and site exclude each other: Lumora shows the site, other brands the joined location.
  // `isPriorityHidden` hides both target dates along with the priority, while a missing or empty
  // priority only shows a placeholder. The phone number is that of the logged-in user, not of the
  // person the request was raised for. An empty image list is truthy and still builds an element,
  // so its row is hidden by the length.
  return [
    { id: 'reference', label: label('Ref: reference'), value: details.referenceNumber },
    { id: 'createdOn', label: label('Ref: createdOn'), value: toText(createdOn) },
    {
      id: 'priority',
      label: label('Ref: Priority'),
      value: details.priority || label('Ref: Priority fields placeholder message'),
      hide: isPriorityHidden,
    },
    {
      id: 'targetStart',
      label: label('Ref: Target start date'),
      value: toText(targetStartDateDate),
      hide: isPriorityHidden || !targetStartDateDate,
    },
    {
      id: 'targetEnd',
      label: label('Ref: Target completion date'),
      value: toText(targetEndDateDate),
      hide: isPriorityHidden || !targetEndDateDate,
    },
    {
      id: 'location',
      label: label('Ref: location'),
      value: location,
      wrapLine: true,
      hide: isLumora() || !location,
    },
    {
      id: 'site',
      label: label('Ref: site'),
      value: site?.name,
      wrapLine: true,
      hide: !isLumora() || !site,
    },
    {
      id: 'raisedFor',
      label: label('Ref: SR raised for'),
      value: affectedPerson,
      hide: !isPersonShown,
    },
    {
      id: 'phoneNumber',
      label: label('phone_number'),
      value: user.mobile,
      hide: isLumora() || isPhoneHidden || !user.mobile,
    },
    {
      id: 'description',
      label: label('Ref: description field label'),
      value: <HtmlContent>{decodeCharacterReferences(details.description ?? '')}</HtmlContent>,
      valueClassName: styles.description,
      wrapLine: true,
    },
    {
      id: 'attachments',
      label: label('Ref: attachments'),
      value: images && <AttachedFiles attachments={images} />,
      wrapLine: true,
      hide: !images?.length,
    },
  ]
}
