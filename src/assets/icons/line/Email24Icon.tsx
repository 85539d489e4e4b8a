/*
 * Re-exports the legacy email drawing after passing it through withIconAria.
 */
import { withIconAria } from '@/assets/withIconAria'
import { EmailIcon } from '../legacy/EmailIcon'

export const Email24Icon = withIconAria(EmailIcon)
