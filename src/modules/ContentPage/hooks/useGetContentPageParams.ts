import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { moduleApi } from '@/modules/Core/moduleApi'
import { useAppSelector } from '@/store/hooks'
import { readPageId } from '../helpers/pageAddress'

/** Reads the path. `rootPageId` is undefined if the site has no such navigation item. */
export function useGetContentPageParams() {
  const { navItemName, titleAndId } = usePathParams<'navItemName' | 'titleAndId'>()
  const rootPageId = useAppSelector(() => moduleApi.getContentPageIdByNavItemName(navItemName) ?? undefined)
  return { navItemName, rootPageId, contentPageId: titleAndId ? readPageId(titleAndId) : rootPageId }
}
