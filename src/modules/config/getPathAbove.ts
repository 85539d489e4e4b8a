import { serviceTypes } from './serviceTypes'

/** The back button's target on a page that was opened by its URL: the service's list, or else home. */
export function getPathAbove(pathname: string) {
  const root = `/${pathname.split('/')[1]}`
  const hasList = Object.values(serviceTypes).some(type => type?.path === root)
  return hasList && root !== pathname ? root : '/home'
}
