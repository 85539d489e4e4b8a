import { menuModulePath, modulePath } from '@/modules/Order/config'
import type { AvailableService } from '../../types/coreState'
import { findModule } from '@/modules/config/findModule'

const OTHER_SIDES: Partial<Record<string, string>> = {
  [modulePath]: menuModulePath,
  [menuModulePath]: modulePath,
}

/** Menus have a side to order from and one to read; a link to the one that the site lacks opens the same page on the other. */
export function findOtherMenuSide(pathname: string, services: AvailableService[]) {
  const root = `/${pathname.split('/')[1]}`
  const otherRoot = OTHER_SIDES[root]
  const isOnSite = otherRoot !== undefined && findModule(otherRoot.slice(1), services) !== 'notOnSite'
  return isOnSite ? pathname.replace(root, otherRoot) : undefined
}
