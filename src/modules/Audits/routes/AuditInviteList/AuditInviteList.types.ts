/** The values of the list's filter: all audits, or those with one `AuditStatus`. */
export const AuditInviteState = { All: 'all', Open: 0, Completed: 1, Canceled: 2 } as const
