/*
 * Lists the restaurants of a site and gives the menu of one facility for one day. The menu is
 * wrapped in an array, and a day without one gives 404, not an empty list.
 */
import { findFacilityMenu, findRestaurants } from '../data/facilityMenus.ts'
import type { Area } from '../gateway.ts'
import { readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'

export const addFacilityMenus: Area = ({ api }) => {
  api.get('/v1/menu/facility/list', signedIn, c =>
    c.json({ facilities: findRestaurants(readQuery(c, 'siteId')) }),
  )
  api.get('/v3/facilities/:id/menu', signedIn, c => {
    const menu = findFacilityMenu(c.req.param('id'), readQuery(c, 'menuDate'))
    return menu ? c.json({ menus: [menu] }) : refuse(404, 'There is no menu for this day')
  })
}
