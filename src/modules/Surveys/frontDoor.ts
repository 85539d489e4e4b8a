/*
 * Fills a survey's id into its page path: "12" gives "/surveys/12".
 */
import { generatePath } from 'react-router'
import { pagePaths } from './config'

export const getSurveyDetailsLink = (id: string) => generatePath(pagePaths.Survey, { id })
