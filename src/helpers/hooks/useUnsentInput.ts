import { useEffect } from 'react'

const dirtyForms = new Set<symbol>()

/** Whether a form on screen holds what a user typed and has not sent. */
export const hasUnsentInput = () => dirtyForms.size > 0

/** Keeps the page from reloading by itself while the form is dirty. */
export function useUnsentInput(isDirty: boolean) {
  useEffect(() => {
    if (!isDirty) return undefined
    const form = Symbol('form')
    dirtyForms.add(form)
    return () => void dirtyForms.delete(form)
  }, [isDirty])
}
