import { useLayoutEffect } from 'react'
import { history } from '@/helpers/history'
import { pagePaths } from '../../config'

/** Keeps the user on the error page if the start has failed. */
export function useErrorRedirection(errors: string[]) {
  const hasErrors = errors.length > 0
  // A layout effect, as the first page may already navigate in an effect.
  useLayoutEffect(() => {
    if (!hasErrors) return undefined
    return history.listen(({ pathname }) => {
      if (pathname !== pagePaths.GenericErrorPage) history.push(pagePaths.GenericErrorPage)
    })
  }, [hasErrors])
}
