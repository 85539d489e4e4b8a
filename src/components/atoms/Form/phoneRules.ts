import type { Label } from '@/helpers/hooks/useLabel'
import { getRequiredFieldRules } from './formHelpers'

/** Digits and "+" only: these services reject spaces and hyphens. */
const PLAIN_PHONE_PATTERN = /^[\d+]{6,}$/

export const isPlainPhoneNumber = (text: string) => PLAIN_PHONE_PATTERN.test(text)

/**
 * Validation rules of a required phone number. A blank one gets the message for missing values, not that for the
 * format.
 */
export function getPlainPhoneRules(name: string, label: Label) {
  const { required, validate } = getRequiredFieldRules(name, label)
  const pattern = (value: unknown) => isPlainPhoneNumber(String(value)) || label('Ref: PhoneNumber error msg')
  return { required, validate: { ...validate, pattern } }
}
