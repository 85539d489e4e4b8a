import { getContentPagePath } from '@/helpers/serviceNavigation'
import type { ContentPageDetail } from '../types/contentPage'

type PageName = Pick<ContentPageDetail, 'id' | 'name'>

const ID_MARK = '-id'

/** The address of a page below a navigation item. The name is there for people, the id for the client. */
export const getChildrenPageUrl = (navItemName: string, { id, name }: PageName) =>
  `${getContentPagePath(navItemName)}/${encodeURIComponent(`${name ?? ''}${ID_MARK}${id}`)}`

/** The page's id in the last segment of its address; its name may hold the same mark. */
export function readPageId(titleAndId: string) {
  const mark = titleAndId.lastIndexOf(ID_MARK)
  return mark < 0 ? undefined : titleAndId.slice(mark + ID_MARK.length) || undefined
}

/** The address of the page above, which may be the navigation item's root page; that one has none above it. */
export function getParentPageUrl(
  navItemName: string,
  { parent }: Pick<ContentPageDetail, 'parent'>,
  rootPageId: string | undefined,
) {
  const { id, name } = parent ?? {}
  if (!id) return undefined
  return id === rootPageId ? getContentPagePath(navItemName) : getChildrenPageUrl(navItemName, { id, name })
}
