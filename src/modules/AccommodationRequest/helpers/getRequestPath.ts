/*
 * Puts a request's id into the path of one of its pages: "Details" with id 7 ends in `/7/details`.
 */
import { generatePath } from 'react-router'
import { pagePaths } from '../config'

export const getRequestPath = (page: 'Details' | 'UpdateUs', id: string) =>
  generatePath(pagePaths[page], { id })
