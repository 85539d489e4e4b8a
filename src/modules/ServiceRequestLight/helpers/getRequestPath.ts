/*
 * Fills a request's id into the path of the details page.
 */
import { generatePath } from 'react-router'
import { pagePaths } from '../config'

export const getRequestPath = (id: string) => generatePath(pagePaths.Details, { id })
