/** What the list's filter can ask for: all audits, or those of one `AuditStatus`. */
export const AuditInviteState = { All: 'all', Open: 0, Completed: 1, Canceled: 2 } as const
