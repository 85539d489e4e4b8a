/*
 * Tile for one site in the list, with picture, address and buttons. It marks the site the user
 * currently has, and it hands a chosen site to the parent, which decides what follows. The address
 * is split at its commas so that long lines can wrap: "Mill Road 1,Leeds" keeps its comma and gets
 * a possible break right after it.
 */
import { Fragment } from 'react'
import { generatePath } from 'react-router'
import { BuildingIcon } from '@/assets/icons/legacy/BuildingIcon'
import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { SitePlaceholderPicture } from '@/assets/pictures/SitePlaceholderPicture'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { ItemPicture } from '@/components/molecules/ItemPicture/ItemPicture'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TagLook } from '@/components/molecules/Tile/types'
import { Size } from '@/config/constants'
import { useSite } from '@/modules/Core/hooks/useSite'
import { pagePaths } from '../../config'
import type { SiteListEntry } from '../../helpers/siteEntries'
import { useSiteTranslation } from '../../hooks/useSiteTranslation'
import styles from './SiteTile.module.css'

/** The address has no spaces after its commas, so the lines need other places to wrap. */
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
  /**
   * Without details the second button is left out, and the tile offers selection alone.
   */
  hasDetails: boolean
  onSiteSelection: (site: SiteListEntry) => void
}

export function SiteTile({ site, hasDetails, onSiteSelection }: SiteTileProps) {
  const label = useSiteTranslation('SiteTile')
  // With no current site the left side is undefined, which matches no id, so no tile is marked.
  const isCurrent = useSite()?.id === site.id
  // A missing address skips AddressLines, which needs a string to split. The picture falls back to
  // a placeholder through standIn. The details button is a link built from the site's id, while
  // selecting goes through a callback.
  return (
    <Tile
      className={isCurrent ? styles.current : undefined}
      chips={isCurrent ? [{ name: label('Ref: My site'), color: TagLook.PRIMARY }] : []}
      title={site.name}
      belowTitle={site.strAddress && <AddressLines address={site.strAddress} />}
      image={
        <ItemPicture imageId={site.images?.[0]} title={site.name} standIn={<SitePlaceholderPicture />} />
      }
      actionsWithLabel
      actions={[
        {
          name: label('Select'),
          size: Size.SMALL,
          look: ButtonLook.PRIMARY,
          suffix: ChevronRightIcon,
          // Does the same as a click on the tile itself, so both must change together.
          onClick: () => onSiteSelection(site),
        },
        ...(hasDetails
          ? [
              {
                name: label('Details'),
                size: Size.SMALL,
                look: ButtonLook.SECONDARY,
                suffix: BuildingIcon,
                to: generatePath(pagePaths.SiteDetails, { id: site.id }),
              },
            ]
          : []),
      ]}
      onClick={() => onSiteSelection(site)}
    />
  )
}
