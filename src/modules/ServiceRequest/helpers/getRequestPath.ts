/*
 * Fills a request's id into a page path; the type admits only pages whose path needs nothing but
 * `:id`.
 */
import { generatePath } from 'react-router'
import { pagePaths } from '../config'

type RequestPage = 'Details' | 'Comment' | 'Feedback' | 'FeedbackSuccess'

export const getRequestPath = (page: RequestPage, id: string) => generatePath(pagePaths[page], { id })
