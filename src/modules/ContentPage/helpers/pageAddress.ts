import { getContentPagePath } from '@/helpers/serviceNavigation'
import type { ContentPageDetail } from '../types/contentPage'

type PageName = Pick<ContentPageDetail, 'id' | 'name'>

const ID_MARK = '-id'

/** The path of a page below the root page. The client reads only the id; the name makes the URL readable. */
export const getChildrenPageUrl = (navItemName: string, { id, name }: PageName) =>
  `${getContentPagePath(navItemName)}/${encodeURIComponent(`${name ?? ''}${ID_MARK}${id}`)}`

/** Reads the text after the last mark, as the page's name may contain the same characters. */
export function readPageId(titleAndId: string) {
  const mark = titleAndId.lastIndexOf(ID_MARK)
  return mark < 0 ? undefined : titleAndId.slice(mark + ID_MARK.length) || undefined
}

/** Undefined for the root page, whose own path is that of the navigation item. */
export function getParentPageUrl(
  navItemName: string,
  { parent }: Pick<ContentPageDetail, 'parent'>,
  rootPageId: string | undefined,
) {
  const { id, name } = parent ?? {}
  if (!id) return undefined
  return id === rootPageId ? getContentPagePath(navItemName) : getChildrenPageUrl(navItemName, { id, name })
}
