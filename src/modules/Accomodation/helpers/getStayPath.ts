import { generatePath } from 'react-router'
import { pagePaths } from '../config'

/** The address of a stay's page. */
export const getStayPath = (id: string) => generatePath(pagePaths.StayDetails, { id })
