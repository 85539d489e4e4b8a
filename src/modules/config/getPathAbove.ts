import { serviceTypes } from './serviceTypes'

/** The page above one that was opened by its address: its service's list, above which there is home. */
export function getPathAbove(pathname: string) {
  const root = `/${pathname.split('/')[1]}`
  const hasList = Object.values(serviceTypes).some(type => type?.path === root)
  return hasList && root !== pathname ? root : '/home'
}
