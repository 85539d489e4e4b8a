/*
 * Supplies the mock feed, and its first entry as the article.
 */
import { articles } from './articles'

export const home = { contents: articles }
export const article = articles[0]
