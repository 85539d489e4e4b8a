import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { logError } from '@/telemetry/logError'

const REFUSED_ANSWERS = 'refusedAnswers'

/** The keys under which answers wait that the server has refused: each run tries them again, and users can change them. */
export const getRefusedAnswers = async () =>
  (await AuditStateCacheService.getInstance().getValue<string[]>(REFUSED_ANSWERS)) ?? []

export const noteRefusedAnswer = (key: string) =>
  AuditStateCacheService.getInstance()
    .changeValue<string[]>(REFUSED_ANSWERS, (keys = []) => [...new Set([...keys, key])])
    .catch((error: unknown) => logError('A refused answer could not be noted', error))
