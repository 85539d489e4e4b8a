import type { Label } from '@/helpers/hooks/useLabel'

const isEmpty = (field: HTMLInputElement) =>
  field.type === 'radio' ? field.validity.valueMissing : field.value.trim() === ''

function getName(field: HTMLInputElement) {
  const label =
    field.type === 'radio' ? field.closest('fieldset')?.querySelector('legend') : field.labels?.[0]
  return label?.textContent?.replace(/ \*$/, '') ?? (field.ariaLabel || field.title)
}

const getMessage = (field: HTMLInputElement) =>
  field
    .getAttribute('aria-describedby')
    ?.split(' ')
    .map(id => document.getElementById(id)?.textContent)
    .join(' ')

/** Says what a page or dialog still needs: its required fields without a value, and what is wrong with others. */
export function describeGaps(page: Element, label: Label) {
  const required = page.querySelectorAll<HTMLInputElement>('[aria-required=true], [type=radio]:required')
  const wrong = page.querySelectorAll<HTMLInputElement>('[aria-invalid=true]')
  const texts = [
    ...[...required]
      .filter(isEmpty)
      .map(field => label('Ref: Input required', { replace: { input_name: getName(field) } })),
    ...[...wrong].filter(field => !isEmpty(field)).map(getMessage),
  ]
  // The stars of a rating share one text.
  return [...new Set(texts)].join(', ')
}
