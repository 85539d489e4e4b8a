import { useEffect } from 'react'
import { history } from '@/helpers/history'
import { pagePaths } from '../../config'

/** Keeps the user on the error page while the start-up has errors to report. */
export function useErrorRedirection(errors: string[]) {
  const hasErrors = errors.length > 0
  useEffect(() => {
    if (!hasErrors) return undefined
    return history.listen(({ pathname }) => {
      if (pathname !== pagePaths.GenericErrorPage) history.push(pagePaths.GenericErrorPage)
    })
  }, [hasErrors])
}
