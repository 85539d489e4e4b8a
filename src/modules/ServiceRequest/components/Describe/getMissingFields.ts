/*
 * Checks the required fields of the description step, where an empty result means that the form is
 * complete.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import { requestCategories } from '../../config'
import type { ServiceRequestForm } from '../../types/serviceRequestForm'

/** One message for each field that is missing or invalid. */
export function getMissingFields(
  { title, category, description }: Pick<ServiceRequestForm, 'title' | 'category' | 'description'>,
  hasCategoryField: boolean,
  label: Label,
) {
  const messages: string[] = []
  // Spaces alone count as missing, since "  " trims to an empty text.
  if (!title.trim()) messages.push(label('Ref: Required field: title'))
  // A shown category gives at most one message: missing if empty, invalid if it is not in
  // requestCategories.
  if (hasCategoryField && !category) messages.push(label('Ref: Required field: category'))
  else if (hasCategoryField && !requestCategories.includes(category))
    messages.push(label('Ref: Invalid field: category'))
  if (!description.trim()) messages.push(label('Ref: Required field: description'))
  return messages
}
