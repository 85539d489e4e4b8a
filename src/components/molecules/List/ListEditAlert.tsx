/*
 * Shows one dialog for two uses: typing a new value, or agreeing to a message. The input is
 * registered under the item's name, and the confirm handler reads the typed text back under that
 * same name. Opening and closing are left to the parent.
 */
import { Alert } from '@/components/molecules/Alert/Alert'
import { InputType } from '@/config/constants'
import { useLabel } from '@/helpers/hooks/useLabel'
import type { ListItem, ListItemEdit } from './types'

interface ListEditAlertProps {
  item: ListItem
  edit: ListItemEdit
  isOpen: boolean
  onDismiss: () => void
}

/**
 * A value may be any React node, but a placeholder has to be a string, so elements give an empty
 * one.
 */
const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

/** Asks for the row's new value, or for a confirmation if `edit` has a message. */
export function ListEditAlert({ item, edit, isOpen, onDismiss }: ListEditAlertProps) {
  const label = useLabel()
  const { id, name = id, value } = item
  const { inputType = InputType.TEXT, message, autocomplete, validate, handleSubmit } = edit

  // A confirmation calls `handleSubmit` without a text. Otherwise a text that fails `validate` is
  // dropped without a word to the user; with no `validate`, even an empty text is submitted.
  const confirm = (values: Record<string, string>) => {
    const text = values[name] ?? ''
    if (message) handleSubmit()
    else if (!validate || validate(text)) handleSubmit(text)
  }

  return (
    <Alert
      isOpen={isOpen}
      header={name}
      message={message}
      className={`cy-alert-${id}`}
      inputs={message ? [] : [{ name, type: inputType, placeholder: asText(value), autocomplete }]}
      buttons={[
        {
          text: edit.cancelButtonLabel ?? label('cancel', { textTransform: 'capitalize' }),
          className: `cy-alert-button-cancel-${id} secondary`,
          'data-testid': 'edit-alert-cancel-button',
        },
        {
          text: edit.confirmButtonLabel ?? label('confirm', { textTransform: 'capitalize' }),
          className: `cy-alert-button-confirm-${id}`,
          'data-testid': 'edit-alert-confirm-button',
          handler: confirm,
        },
      ]}
      onDismiss={onDismiss}
    />
  )
}
