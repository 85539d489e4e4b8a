/*
 * Keeps the audit form scene out of the importing page's chunk.
 */
import { illustration } from './illustration'

export const AuditFormIllustration = illustration(() => import('./scenes/AuditForm'))
