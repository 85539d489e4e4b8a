/*
 * Fetches the audit list scene separately from the page around it.
 */
import { illustration } from './illustration'

export const AuditListIllustration = illustration(() => import('./scenes/AuditList'))
