/*
 * Picks the first mock page and its direct children as sample answers.
 */
import { findChildren, pages } from './pages'

export const page = pages[0]!
export const children = findChildren(page.id)
