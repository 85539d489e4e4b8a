import { useMemo } from 'react'
import type { FieldPath, FieldValues } from 'react-hook-form'
import { HookFormSelect } from '@/components/atoms/HookFormSelect/HookFormSelect'
import type { FormFieldProps } from '@/components/atoms/Input/HookFormInput'
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'

interface ItemSelectProps<Values extends FieldValues, Name extends FieldPath<Values>> extends Omit<
  FormFieldProps<Values, Name>,
  'defaultValue'
> {
  label: string
  placeholder: string
  items: { id: string; name: string }[] | undefined
  /** A placeholder stands in the open list while nothing can be offered. */
  isWaiting?: boolean
  disabled?: boolean
  onChange?: () => void
}

/** Chooses one item of a list by its name. */
export function ItemSelect<Values extends FieldValues, Name extends FieldPath<Values>>({
  items,
  isWaiting,
  ...select
}: ItemSelectProps<Values, Name>) {
  const options = useMemo(() => items?.map(({ id, name }) => ({ value: id, label: name })) ?? [], [items])
  return (
    <HookFormSelect
      {...select}
      options={options}
      noOptionsMessage={isWaiting ? <Skeleton width="60%" /> : undefined}
    />
  )
}
