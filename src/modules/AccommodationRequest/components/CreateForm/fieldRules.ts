import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import type { Label } from '@/helpers/hooks/useLabel'

export const MAX_COMMENT_LENGTH = 250

/** The length is checked last, so that a comment of only spaces counts as missing, however long it is. */
export function getCommentRules(label: Label) {
  const { required, validate } = getRequiredFieldRules(label('Ref: description'), label)
  const length = (value: unknown) =>
    String(value).length <= MAX_COMMENT_LENGTH || label('Ref: Comment error msg')
  return { required, validate: { ...validate, length } }
}
