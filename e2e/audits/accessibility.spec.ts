/*
 * Hands the audit screens to `checkAccessibility` for the user 'employee'.
 */
import { auditInvites } from '@/modules/Audits/mocks/bodies'
import { checkAccessibility } from '../support/checkAccessibility'

/**
 * Takes the first and the sixth id by position, so the order of the mock invites matters here.
 */
const [round, , , , , completed] = auditInvites.map(({ id }) => id)

checkAccessibility('employee', [
  { path: '/audits', shows: 'Daily cleaning round' },
  { path: '/audits/create', shows: 'Who was present?' },
  { path: `/audits/${round}`, shows: 'Are the floors dry' },
  { path: `/audits/${completed}`, shows: 'Completed since' },
  { path: `/audits/update/${round}`, shows: 'Asset Name' },
  { path: '/audits/unknown', shows: 'Oops!' },
])
