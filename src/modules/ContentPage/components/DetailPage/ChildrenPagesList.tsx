/*
 * Lists the children of a content page as tiles below it. The list handles its own states: a
 * failed request offers a retry, and loading or an empty answer shows nothing, so the parent page
 * stays readable in each case.
 */
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { DefaultPlaceholderImage } from '@/assets/pictures/DefaultPlaceholderImage'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TilesList } from '@/components/molecules/TilesList/TilesList'
import { hasFailed } from '@/helpers/screenQuery'
import { useGetChildrenPagesQuery } from '../../api/contentPageApi'
import { getChildrenPageUrl } from '../../helpers/pageAddress'
import { useGetContentPageParams } from '../../hooks/useGetContentPageParams'
import type { ChildPage } from '../../types/contentPage'

function ChildPageTile({ page }: { page: ChildPage }) {
  // The child's address is built with the nav item of the current route, so it stays under the
  // entry through which its parent was opened.
  const { navItemName } = useGetContentPageParams()
  const path = getChildrenPageUrl(navItemName, page)
  return (
    <Tile
      title={page.name}
      to={path}
      description={page.description}
      image={
        <ItemPicture
          imageId={page.contentImageId}
          title={page.name ?? ''}
          standIn={<DefaultPlaceholderImage aria-hidden />}
        />
      }
      actions={[{ name: 'NavArrowRightIcon', icon: <NavArrowRightIcon aria-hidden />, to: path }]}
    />
  )
}

export function ChildrenPagesList({ contentPageId }: { contentPageId: string }) {
  const query = useGetChildrenPagesQuery({ id: contentPageId })
  // This check must come before the next one, which would hide the retry when a failed request
  // left no data.
  if (hasFailed(query)) return <DataNotLoaded onRetry={query.refetch} />
  if (!query.currentData?.length) return null
  return (
    <TilesList
      className="withListSheets"
      items={query.currentData}
      itemRenderer={page => <ChildPageTile page={page} />}
    />
  )
}
