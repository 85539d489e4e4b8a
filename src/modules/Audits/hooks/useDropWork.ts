import type { Label } from '@/helpers/hooks/useLabel'
import { toast } from '@/telemetry/toast'
import { useDropWorkMutation } from '../api/auditsApi'
import type { DropRequest } from '../api/dropWork'
import { toastLook } from '../helpers/toastLook'

/** Deletes what waits of an audit on the device. Resolves with whether that has succeeded. */
export function useDropWork(id: string, label: Label) {
  const [dropWork, { isSuccess }] = useDropWorkMutation()

  async function drop(kind?: DropRequest['kind']) {
    const { error } = await dropWork({ id, kind })
    if (error) toast.error(label('Something went wrong'), toastLook)
    return !error
  }
  return { drop, isDropped: isSuccess }
}
