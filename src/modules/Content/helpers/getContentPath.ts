/*
 * Fills an article's id into the path of its details screen.
 */
import { generatePath } from 'react-router'
import { pagePaths } from '../config'

export const getContentPath = (id: string) => generatePath(pagePaths.ContentDetails, { id })
