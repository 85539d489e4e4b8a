/*
 * Answers signed-in users with the menus that findMenus gives for the queried site and date.
 */
import { findMenus } from '../data/menus.ts'
import type { Area } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'
import { signedIn } from '../shared/signedIn.ts'

export const addMenus: Area = ({ tolv }) => {
  tolv.get('/v1/menus', signedIn, c => c.json(findMenus(readQuery(c, 'siteId'), readQuery(c, 'menuDate'))))
}
