/*
 * Cancels one invite and reports the outcome in a toast. The local flag is set before the call and
 * taken back only on an error.
 */
import { useState } from 'react'
import type { Label } from '@/helpers/hooks/useLabel'
import { toast } from '@/telemetry/toast'
import { useUpdateAuditInviteStateMutation } from '../../api/auditsApi'
import { toastLook } from '../../helpers/toastLook'
import { AuditStatus } from '../../types/Audits'

/** Shows the invite as cancelled at once, and as before if the call fails. */
export function useCancelAudit(id: string, label: Label) {
  const [changeInvite, { isLoading }] = useUpdateAuditInviteStateMutation()
  const [isCancelled, setIsCancelled] = useState(false)

  const cancel = async () => {
    setIsCancelled(true)
    // A failure is read from the result, so the flag must be reset in this branch. After a success
    // it stays true for as long as the tile is mounted.
    const { error } = await changeInvite({ id, state: AuditStatus.CANCELLED })
    if (error) {
      setIsCancelled(false)
      toast.error(label('Ref: Error audit cancel'), toastLook)
      return
    }
    toast.success(label('Ref: Audit cancelled successfully'), toastLook)
  }
  return { cancel, isLoading, isCancelled }
}
