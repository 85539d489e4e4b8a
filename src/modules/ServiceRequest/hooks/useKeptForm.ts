import { useEffect, useState } from 'react'
import { history } from '@/helpers/history'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'

interface KeptForm {
  values: unknown
  /** Its sending began and hasn't succeeded. */
  isHeld: boolean
}

const keptForms = new Map<string, KeptForm>()

/**
 * What a user enters on the open page. It outlives the screen while the app builds it anew, and once its sending has
 * begun also the page, until `forget`: after a failure nobody has to enter it twice.
 */
export function useKeptForm<Values extends object>(emptyForm: Values) {
  const { user } = useLoginStatus()
  const [path] = useState(() => history.location.pathname)
  const key = `${user.contactId} ${path}`
  const [values, setValues] = useState(() => (keptForms.get(key)?.values as Values | undefined) ?? emptyForm)

  useEffect(
    () => () => {
      const isLeft = history.location.pathname !== path
      if (isLeft && !keptForms.get(key)?.isHeld) keptForms.delete(key)
    },
    [key, path],
  )

  /** The latest values, not those of the last drawing: a file arrives while the user goes on typing. */
  const keep = (fields: Partial<Values>, isHeld: boolean) => {
    const latest = (keptForms.get(key)?.values as Values | undefined) ?? emptyForm
    const changed = { ...latest, ...fields }
    keptForms.set(key, { values: changed, isHeld })
    setValues(changed)
  }

  return {
    values,
    change: (fields: Partial<Values>) => keep(fields, keptForms.get(key)?.isHeld ?? false),
    hold: () => keep({}, true),
    forget: () => void keptForms.delete(key),
    isOnScreen: () => history.location.pathname === path,
  }
}
