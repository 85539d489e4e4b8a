import { useLayoutEffect } from 'react'
import { history } from '@/helpers/history'
import { pagePaths } from '../../config'

/** Keeps the user on the error page while the start-up has errors to report. */
export function useErrorRedirection(errors: string[]) {
  const hasErrors = errors.length > 0
  // The first page moves on in its effects, and this must hear of it.
  useLayoutEffect(() => {
    if (!hasErrors) return undefined
    return history.listen(({ pathname }) => {
      if (pathname !== pagePaths.GenericErrorPage) history.push(pagePaths.GenericErrorPage)
    })
  }, [hasErrors])
}
