import { generatePath } from 'react-router'
import { pagePaths } from './config'

/** The address of an event's page. */
export const getEventDetailsLink = (id: string) => generatePath(pagePaths.EventDetails, { id })
