/*
 * Turns the input of a new request into the rows of the summary page. It follows the same setup
 * options as the form, so a field that wasn't asked for isn't listed, and optional fields without
 * a value are hidden too. At the end each row gets the path of the form.
 */
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import type { ListItem } from '@/components/molecules/List/types'
import { renderAffectedPersonName } from '@/helpers/affectedPerson'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { joinPlace } from '@/helpers/joinPlace'
import { useSite } from '@/modules/Core/hooks/useSite'
import { pagePaths } from '../../config'
import { useServiceRequestLightSetupOption } from '../../hooks/useServiceRequestLightSetupOption'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'
import type { ServiceRequestLightForm } from '../../types/serviceRequestLight'
import styles from '../request.module.css'

export function useSummary(form: ServiceRequestLightForm) {
  const label = useServiceRequestLightTranslation('Summary')
  // The user's details serve to write their own name anew when the request is for themselves.
  const { firstName, lastName, email, contactId } = useLoginStatus().user
  const siteName = useSite()?.name
  const hasCategories = useServiceRequestLightSetupOption('enableCategories')
  const isPersonAsked = useServiceRequestLightSetupOption('enableAffectedPerson')
  const { affectedPerson, attachments } = form
  // Compares ids and not names, so a namesake isn't taken for the user. If they match, the name is
  // rendered here with other arguments than the label stored by useRequestDraft; for anyone else
  // the label of the chosen option is used.
  const isForUser = affectedPerson.value === contactId

  // A category left over in the draft stays hidden if the option is off. The location row has no
  // hide, as the site's name can fill it even when building and room are empty.
  const rows: ListItem[] = [
    { id: 'summary', label: label('Ref: Summary'), value: form.title },
    {
      id: 'request-category',
      label: label('Ref: Request category'),
      value: form.category,
      hide: !hasCategories || !form.category,
    },
    {
      id: 'affectedPerson',
      label: label('Ref: Person affected'),
      value: isForUser
        ? renderAffectedPersonName(firstName, lastName, email, label, true)
        : affectedPerson.label,
      hide: !isPersonAsked || !affectedPerson.label,
    },
    {
      id: 'phoneNumber',
      label: label('Ref: Your phone number'),
      value: form.phoneNumber,
      hide: !form.phoneNumber,
    },
    {
      id: 'location',
      label: label('Ref: Location'),
      value: joinPlace(siteName, form.buildingText, form.roomText),
    },
    {
      id: 'description',
      label: label('Ref: Description'),
      value: form.description,
      valueClassName: styles.description,
      wrapLine: true,
    },
    {
      id: 'attachment',
      label: label('Ref: Attachment'),
      value: <Attachments attachments={attachments} readOnly closeButtonNotVisible displaySize={false} />,
      wrapLine: true,
      hide: attachments.length === 0,
    },
  ]
  // Added in one place, so a new row gets the way back to the form without further work.
  return rows.map(row => ({ ...row, path: pagePaths.Create }))
}
