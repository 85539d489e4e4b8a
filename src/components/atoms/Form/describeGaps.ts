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

/** Lists what keeps a form from being submitted: required fields that are empty, and the messages of invalid ones. */
export function describeGaps(page: Element, label: Label) {
  const required = page.querySelectorAll<HTMLInputElement>('[aria-required=true], [type=radio]:required')
  const wrong = page.querySelectorAll<HTMLInputElement>('[aria-invalid=true]')
  const texts = [
    ...[...required]
      .filter(isEmpty)
      .map(field => label('Ref: Input required', { replace: { input_name: getName(field) } })),
    ...[...wrong].filter(field => !isEmpty(field)).map(getMessage),
  ]
  // The radio buttons of one group all give the same text.
  return [...new Set(texts)].join(', ')
}
