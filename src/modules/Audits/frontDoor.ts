/*
 * Offers the logout alert to other modules.
 */
import { lendPart } from '../lend'

/**
 * The import starts only when `lendPart` calls this function.
 */
export const UnsentAlert = lendPart('Audits', () => import('./components/UnsentAlert/UnsentAlert'))
