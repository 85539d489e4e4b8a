import { menuModulePath, modulePath } from '@/modules/Order/config'
import type { AvailableService } from '../../types/coreState'
import { findModule } from '@/modules/config/findModule'

const OTHER_SIDES: Partial<Record<string, string>> = {
  [modulePath]: menuModulePath,
  [menuModulePath]: modulePath,
}

/** Menus have a path to order from and a read-only one. If the site lacks the link's, returns the other. */
export function findOtherMenuSide(pathname: string, services: AvailableService[]) {
  const root = `/${pathname.split('/')[1]}`
  const otherRoot = OTHER_SIDES[root]
  const isOnSite = otherRoot !== undefined && findModule(otherRoot.slice(1), services) !== 'notOnSite'
  return isOnSite ? pathname.replace(root, otherRoot) : undefined
}
