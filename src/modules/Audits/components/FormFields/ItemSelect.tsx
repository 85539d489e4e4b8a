import { useMemo } from 'react'
import type { FieldPath, FieldValues } from 'react-hook-form'
import { getRequiredFieldRules } from '@/components/atoms/Form/formHelpers'
import { HookFormSelect } from '@/components/atoms/HookFormSelect/HookFormSelect'
import type { FormFieldProps } from '@/components/atoms/Input/HookFormInput'
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import type { Label } from '@/helpers/hooks/useLabel'

interface ItemList {
  currentData?: { id: string; name: string }[]
  isFetching: boolean
}

interface ItemSelectProps<Values extends FieldValues, Name extends FieldPath<Values>> extends Pick<
  FormFieldProps<Values, Name>,
  'control' | 'name'
> {
  /** The name of the item in the text keys, such as "Location". */
  item: string
  /** The text key of the field's name in the "required" message. Without it the field is optional. */
  missing?: string
  list: ItemList
  /** Whether the list depends on another field. The select is then disabled while the list is empty. */
  isDependent?: boolean
  disabled?: boolean
  onChange?: () => void
  label: Label
}

export function ItemSelect<Values extends FieldValues, Name extends FieldPath<Values>>({
  item,
  missing,
  list: { currentData: items, isFetching },
  isDependent = false,
  disabled = false,
  label,
  ...select
}: ItemSelectProps<Values, Name>) {
  const options = useMemo(
    () => (items ?? []).filter(({ name }) => name).map(({ id, name }) => ({ value: id, label: name })),
    [items],
  )
  return (
    <HookFormSelect
      {...select}
      label={label(`Ref: ${item}`)}
      placeholder={label(`Ref: Select the ${item}`)}
      rules={missing ? getRequiredFieldRules(label(missing), label) : undefined}
      options={options}
      disabled={disabled || (isDependent && !isFetching && options.length === 0)}
      noOptionsMessage={isDependent && !isFetching ? undefined : <Skeleton width="60%" />}
    />
  )
}
