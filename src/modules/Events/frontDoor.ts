/*
 * Builds the path to an event's details from its id.
 */
import { generatePath } from 'react-router'
import { pagePaths } from './config'

export const getEventDetailsLink = (id: string) => generatePath(pagePaths.EventDetails, { id })
