import { generatePath } from 'react-router'
import { pagePaths } from '../config'

/** The address of one of a request's pages. */
export const getRequestPath = (page: 'Details' | 'UpdateUs', id: string) =>
  generatePath(pagePaths[page], { id })
