import { useSyncExternalStore } from 'react'
import { useWasOpened } from '@/helpers/hooks/useWasOpened'
import { UnsentAlert } from '@/modules/Audits/frontDoor'
import { getAnswer, watchAnswer } from '../../helpers/logoutConsent'

/** Shown above any page, as many of them have a button that logs out. */
export function LogoutQuestion() {
  const answer = useSyncExternalStore(watchAnswer, getAnswer)
  const isOpen = answer !== undefined
  return (
    useWasOpened(isOpen) && (
      <UnsentAlert isOpen={isOpen} onDismiss={() => answer?.(false)} onConfirm={() => answer?.(true)} />
    )
  )
}
