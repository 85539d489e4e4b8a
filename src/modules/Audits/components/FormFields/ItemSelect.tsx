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
  /** What is chosen, as the keys of its texts name it: "Location". */
  item: string
  /** The key of what a message calls missing; without it, nothing has to be chosen. */
  missing?: string
  list: ItemList
  /** The list belongs to another choice, and opens once it has something, or is about to. */
  isDependent?: boolean
  disabled?: boolean
  onChange?: () => void
  /** The screen's text lookup. */
  label: Label
}

/** Chooses one item of a list by its name. */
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
