import { generatePath } from 'react-router'
import { pagePaths } from '../config'

/** Where the audit of an invite is answered or read. */
export const getAuditPath = (id: string) => generatePath(pagePaths.AuditResponseForm, { id })
