import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { moduleApi } from '@/modules/Core/moduleApi'
import { useAppSelector } from '@/store/hooks'
import { readPageId } from '../helpers/pageAddress'

/** Which page the address names; a navigation item that the site doesn't have names none. */
export function useGetContentPageParams() {
  const { navItemName, titleAndId } = usePathParams<'navItemName' | 'titleAndId'>()
  const rootPageId = useAppSelector(() => moduleApi.getContentPageIdByNavItemName(navItemName) ?? undefined)
  return { navItemName, rootPageId, contentPageId: titleAndId ? readPageId(titleAndId) : rootPageId }
}
