import type { Label } from '@/helpers/hooks/useLabel'
import { REQUIRED_MARK } from './requiredMark'

const FIELDS = '[data-required], [aria-required=true], [aria-invalid=true]'

const isFilled = ({ type, checked, value }: HTMLInputElement) =>
  type === 'checkbox' ? checked : value.trim() !== ''

const getName = (field: HTMLInputElement) =>
  field.labels?.[0]?.textContent?.replace(REQUIRED_MARK, '') ?? (field.ariaLabel || field.title)

const getMessage = (field: HTMLInputElement) =>
  field
    .getAttribute('aria-describedby')
    ?.split(' ')
    .map(id => document.getElementById(id)?.innerText)
    .join(' ')
    .trim()

function describeGap(field: HTMLInputElement, label: Label) {
  // The name of a group says that it is required.
  if (field.matches('[data-required]')) return !field.querySelector(':checked') && field.ariaLabel
  if (isFilled(field)) return field.ariaInvalid === 'true' && getMessage(field)
  return (
    field.ariaRequired === 'true' && label('Ref: Input required', { replace: { input_name: getName(field) } })
  )
}

const findFields = (page: Element) => [...page.querySelectorAll<HTMLInputElement>(FIELDS)]

/** Lists what keeps a form from being submitted: required fields that are empty, and the messages of invalid ones. */
export const describeGaps = (page: Element, label: Label) =>
  findFields(page)
    .map(field => describeGap(field, label))
    .filter(Boolean)
    .join(', ')

/** Leads to the first field that keeps a form from being submitted, or to the first one of a form without such a field. */
export function focusGap(page: Element, label: Label) {
  const gap = findFields(page).find(field => describeGap(field, label))
  const field = gap?.matches('[data-required]') ? gap.querySelector<HTMLElement>('input, button') : gap
  const target = field ?? page.querySelector<HTMLElement>('input, textarea')
  target?.focus({ preventScroll: true })
  // Into the middle, as the submit button may cover the end of the page.
  target?.scrollIntoView({ block: 'center' })
}
