/*
 * Puts a stay's id into the path of its details.
 */
import { generatePath } from 'react-router'
import { pagePaths } from '../config'

export const getStayPath = (id: string) => generatePath(pagePaths.StayDetails, { id })
