import { generatePath } from 'react-router'
import { pagePaths } from '../config'

/** The address of an article. */
export const getContentPath = (id: string) => generatePath(pagePaths.ContentDetails, { id })
