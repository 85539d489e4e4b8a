/*
 * Turns a request into the labelled rows of the details page, in the order in which they are
 * listed. The list is built in full on each render, and a row that doesn't apply is marked with
 * hide instead of being left out. Two setup options, the user's role and the request's own values
 * take part in those conditions.
 */
import { AttachedFiles } from '@/components/molecules/AttachedFiles/AttachedFiles'
import type { ListItem } from '@/components/molecules/List/types'
import { formatMoment } from '@/helpers/formatMoment'
import { joinPlace } from '@/helpers/joinPlace'
import { isHelpdeskUser } from '@/modules/Core/helpers/tokensHelpers'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useServiceRequestLightSetupOption } from '../../hooks/useServiceRequestLightSetupOption'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'
import type { ServiceRequestLightItem } from '../../types/serviceRequestLight'
import styles from '../request.module.css'

export function useFacts(request: ServiceRequestLightItem): ListItem[] {
  const label = useServiceRequestLightTranslation('Details')
  const { currentLanguageCode } = useLanguage()
  // The category row needs both this option and a value, so a request without a category shows no
  // empty row.
  const hasCategories = useServiceRequestLightSetupOption('enableCategories')
  // The row for the person is hidden only if both tests fail: with the option off, a helpdesk user
  // still sees for whom the request was raised.
  const isPersonAsked = useServiceRequestLightSetupOption('enableAffectedPerson')
  const { category, siteName, buildingText, roomText, attachments } = request

  return [
    {
      id: 'createdOn',
      label: label('Ref: createdOn'),
      value: formatMoment(request.createDateTime, currentLanguageCode),
    },
    { id: 'summary', label: label('Ref: summary'), value: request.title },
    { id: 'category', label: label('Ref: category'), value: category, hide: !hasCategories || !category },
    {
      id: 'raisedFor',
      label: label('Ref: request raised for'),
      value: request.affectedPersonFullName,
      hide: !isPersonAsked && !isHelpdeskUser(),
    },
    { id: 'phoneNumber', label: label('Ref: phoneNumber'), value: request.phoneNumber },
    { id: 'location', label: label('Ref: location'), value: joinPlace(siteName, buildingText, roomText) },
    {
      id: 'description',
      label: label('Ref: description'),
      value: request.description,
      valueClassName: styles.description,
      wrapLine: true,
    },
    {
      id: 'attachments',
      label: label('Ref: attachments'),
      value: <AttachedFiles attachments={attachments} />,
      wrapLine: true,
      hide: attachments.length === 0,
    },
  ]
}
