import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import type { Label } from '@/helpers/hooks/useLabel'

export const MAX_COMMENT_LENGTH = 250

/** Digits and "+" only. */
const PHONE_PATTERN = /^[\d+]{6,}$/

/** Adds a rule that comes last: a blank field is a missing one, whatever else is wrong with it. */
function withRule(
  { required, validate }: ReturnType<typeof getRequiredFieldRules>,
  isValid: (text: string) => boolean,
  message: string,
) {
  const check = (value: unknown) => isValid(String(value)) || message
  return { required, validate: { ...validate, check } }
}

export const getPhoneRules = (label: Label) =>
  withRule(
    getRequiredFieldRules(label('Ref: The phone number'), label),
    text => PHONE_PATTERN.test(text),
    label('Ref: PhoneNumber error msg'),
  )

export const getCommentRules = (label: Label) =>
  withRule(
    getRequiredFieldRules(label('Ref: description'), label),
    text => text.length <= MAX_COMMENT_LENGTH,
    label('Ref: Comment error msg'),
  )
