/*
 * Turns a drafted request into the rows of the summary, in a fixed order. Each row carries the
 * path of the step on which its value can be changed. Rows that don't apply stay in the array with
 * `hide` set, which depends on the values themselves and on the site's setup options for person
 * and phone number.
 */
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import type { ListItem } from '@/components/molecules/List/types'
import { renderAffectedPersonName } from '@/helpers/affectedPerson'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { isLumora } from '@/modules/Core/helpers/brands'
import { useServiceRequestSetupOption } from '../../hooks/useServiceRequestSetupOption'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ConfirmStepProps } from './Confirm'
import styles from './Confirm.module.css'

/**
 * An undefined `categoryName` hides the row of the category, whereas an empty one leaves it
 * visible without a value.
 */
export function useSummary(request: ConfirmStepProps, categoryName: string | undefined): ListItem[] {
  const { myLocation, roomText, attachments, phoneNumber, raisedFor, pathToLocate, pathToDescribe } = request
  const label = useServiceRequestTranslation('Confirm')
  const { user } = useLoginStatus()
  const isPersonShown = useServiceRequestSetupOption('enableAffectedPerson')
  const isPhoneNumberHidden = useServiceRequestSetupOption('hidePhoneNumber')
  // Names the signed-in user in the row of the affected person as long as `raisedFor` has an empty
  // label.
  const ownName = renderAffectedPersonName(user.firstName, user.lastName, user.email, label, true)

  // The location falls back to the room text through `??`, so an empty title would stay empty. In
  // Lumora its row leads to the describing step, where the place is entered as well.
  return [
    {
      id: 'location',
      label: label('Location'),
      value: myLocation?.title ?? roomText,
      path: isLumora() ? pathToDescribe : pathToLocate,
    },
    { id: 'title', label: label('Ref: Title'), value: request.title, path: pathToDescribe },
    {
      id: 'category',
      label: label('Ref: Request category'),
      value: categoryName,
      path: pathToDescribe,
      hide: categoryName === undefined,
    },
    {
      id: 'description',
      label: label('Ref: description field label'),
      value: request.description,
      valueClassName: styles.description,
      path: pathToDescribe,
    },
    {
      id: 'attachments',
      label: label('Attachments'),
      value: <Attachments attachments={attachments} readOnly closeButtonNotVisible displaySize={false} />,
      wrapLine: true,
      path: pathToDescribe,
      hide: attachments.length === 0,
    },
    {
      id: 'raisedFor',
      label: label('Ref: SR raised for'),
      value: raisedFor.label || ownName,
      path: pathToDescribe,
      hide: !isPersonShown,
    },
    {
      id: 'phoneNumber',
      label: label('phone_number'),
      value: phoneNumber,
      path: pathToDescribe,
      hide: !phoneNumber || isPhoneNumberHidden,
    },
  ]
}
