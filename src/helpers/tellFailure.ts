import { createLabel } from '@/languages/createLabel'
import { i18n } from '@/languages/i18n'
import { DEFAULT_NAMESPACE } from '@/languages/loadCatalogue'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'

/** Logs a failed action of the device and shows a toast: bridge.share(…).catch(tellFailure('Nothing was shared')). */
export const tellFailure = (report: string) => (error: unknown) => {
  logError(report, error)
  const label = createLabel(i18n.getTexts(), DEFAULT_NAMESPACE)
  toast.error(label('Something went wrong'), { toastId: 'failed-press' })
}
