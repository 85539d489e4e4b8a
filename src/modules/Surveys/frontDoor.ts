import { generatePath } from 'react-router'
import { pagePaths } from './config'

/** The address of a survey's page. */
export const getSurveyDetailsLink = (id: string) => generatePath(pagePaths.Survey, { id })
