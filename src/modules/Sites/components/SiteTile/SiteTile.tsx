import { Fragment } from 'react'
import { generatePath, useNavigate } from 'react-router'
import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { BuildingIcon } from '@/assets/icons/legacy/BuildingIcon'
import { SitePlaceholderPicture } from '@/assets/pictures/SitePlaceholderPicture'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { Tile } from '@/components/molecules/Tile/Tile'
import { Size } from '@/config/constants'
import { useImage } from '@/helpers/hooks/useImage'
import { pagePaths } from '../../config'
import type { SiteListEntry } from '../../helpers/siteEntries'
import { useSiteTranslation } from '../../hooks/useSiteTranslation'

/** An address has no blanks after its commas; this lets its lines break there. */
const AddressLines = ({ address }: { address: string }) =>
  address.split(',').map((part, index) => (
    <Fragment key={index}>
      {index > 0 && ','}
      <wbr />
      {part}
    </Fragment>
  ))

interface SiteTileProps {
  site: SiteListEntry
  onSiteSelection: (site: SiteListEntry) => void
}

export function SiteTile({ site, onSiteSelection }: SiteTileProps) {
  const label = useSiteTranslation('SiteTile')
  const navigate = useNavigate()
  const picture = useImage(site.images?.[0])
  return (
    <Tile
      title={site.name}
      belowTitle={site.strAddress && <AddressLines address={site.strAddress} />}
      image={
        <ImageWithFallback
          imgInfo={picture ? { src: picture, alt: site.name } : undefined}
          imgElement={<SitePlaceholderPicture />}
        />
      }
      actionsWithLabel
      actions={[
        {
          name: label('Select'),
          size: Size.SMALL,
          look: ButtonLook.PRIMARY,
          suffix: ChevronRightIcon,
          onClick: () => onSiteSelection(site),
        },
        {
          name: label('Details'),
          size: Size.SMALL,
          look: ButtonLook.SECONDARY,
          suffix: BuildingIcon,
          onClick: () => navigate(generatePath(pagePaths.SiteDetails, { id: site.id })),
        },
      ]}
      onClick={() => onSiteSelection(site)}
    />
  )
}
