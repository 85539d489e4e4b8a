import { useNavigate } from 'react-router'
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { DefaultPlaceholderImage } from '@/assets/pictures/DefaultPlaceholderImage'
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TilesList } from '@/components/molecules/TilesList/TilesList'
import { useImage } from '@/helpers/hooks/useImage'
import { hasFailed } from '@/helpers/screenQuery'
import { useGetChildrenPagesQuery } from '../../api/contentPageApi'
import { getChildrenPageUrl } from '../../helpers/pageAddress'
import { useGetContentPageParams } from '../../hooks/useGetContentPageParams'
import type { ChildPage } from '../../types/contentPage'

function ChildPageTile({ page }: { page: ChildPage }) {
  const navigate = useNavigate()
  const { navItemName } = useGetContentPageParams()
  const picture = useImage(page.contentImageId ?? undefined)
  const open = () => navigate(getChildrenPageUrl(navItemName, page))
  return (
    <Tile
      title={page.name}
      description={page.description}
      image={
        <ImageWithFallback
          imgInfo={picture ? { src: picture, alt: page.name ?? '' } : undefined}
          imgElement={<DefaultPlaceholderImage aria-hidden />}
        />
      }
      actions={[{ name: 'NavArrowRightIcon', icon: <NavArrowRightIcon aria-hidden />, onClick: open }]}
      onClick={open}
    />
  )
}

/** The pages right below this one. */
export function ChildrenPagesList({ contentPageId }: { contentPageId: string }) {
  const query = useGetChildrenPagesQuery({ id: contentPageId })
  if (hasFailed(query)) return <DataNotLoaded onRetry={query.refetch} />
  if (!query.currentData?.length) return null
  return <TilesList items={query.currentData} itemRenderer={page => <ChildPageTile page={page} />} />
}
