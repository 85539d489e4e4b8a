import type { Label } from '@/helpers/hooks/useLabel'
import { getRequiredFieldRules } from './formHelpers'

/** Digits and "+" only: these services take no blanks or hyphens. */
const PLAIN_PHONE_PATTERN = /^[\d+]{6,}$/

export const isPlainPhoneNumber = (text: string) => PLAIN_PHONE_PATTERN.test(text)

/** The rules of a required phone number. A blank one is a missing one, whatever else is wrong with it. */
export function getPlainPhoneRules(name: string, label: Label) {
  const { required, validate } = getRequiredFieldRules(name, label)
  const pattern = (value: unknown) => isPlainPhoneNumber(String(value)) || label('Ref: PhoneNumber error msg')
  return { required, validate: { ...validate, pattern } }
}
