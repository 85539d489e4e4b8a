/*
 * Fills an audit's id into the route of its response form.
 */
import { generatePath } from 'react-router'
import { pagePaths } from '../config'

export const getAuditPath = (id: string) => generatePath(pagePaths.AuditResponseForm, { id })
