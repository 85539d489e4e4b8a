/*
 * Lists the user's stays as tiles that lead to their details, with a search and a filter by
 * period. The query's stays get a title for the tile and the search, while the filter works on the
 * stays themselves and returns ids. The search and the chosen filtering belong to the parent,
 * which passes them in and receives the changes.
 */
import { useMemo } from 'react'
import { SeeMoreIcon } from '@/assets/icons/legacy/SeeMoreIcon'
import { ReceptionIllustration } from '@/assets/illustrations/ReceptionIllustration'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { KeptList } from '@/components/templates/ListPage/useKeptList'
import { Size } from '@/config/constants'
import { useToday } from '@/helpers/hooks/useToday'
import { withoutOutdated } from '@/helpers/screenQuery'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useGetStaysQuery } from '../../api/accomodationApi'
import { formatStayDay } from '../../helpers/formatStayDay'
import { getStayPath } from '../../helpers/getStayPath'
import { useAccomodationTranslation } from '../../hooks/useAccomodationTranslation'
import type { Stay } from '../../types/stay'
import { StayStatus } from '../StayStatus/StayStatus'
import { createPeriodFilter } from './periodFilter'
import styles from './StaysList.module.css'

/**
 * One shared array, since a new one on each render would change the dependencies of both memos
 * below while there is no data.
 */
const noStays: Stay[] = []
/**
 * The title joins the reservation number and the site's name, so this one key lets the user search
 * by either.
 */
const searchableKeys = ['title']

export default function StaysList({ parentSearch, parentFilter }: KeptList) {
  const label = useAccomodationTranslation('StaysList')
  const { currentLanguageCode } = useLanguage()
  const query = useGetStaysQuery()
  const stays = query.currentData ?? noStays
  const today = useToday()

  // Adds the title that the tiles show and the search reads, such as "112153 - Harbour Court". The
  // stay's own fields are kept for the tile's dates and status.
  const items = useMemo(
    () => stays.map(stay => ({ ...stay, title: `${stay.reservationNumber} - ${stay.siteName}` })),
    [stays],
  )
  const { filtering, handleFilteringChange } = parentFilter
  // `today` is a dependency because the border between past and current stays moves with it: a
  // stay that ends on 1 March is current on that day and past on the next. `label` is one because
  // the options carry translated names.
  const filter = useMemo(
    () => ({
      filters: [createPeriodFilter(stays, today, label)],
      initialFiltering: filtering,
      handleFilteringChange,
    }),
    [stays, today, label, filtering, handleFilteringChange],
  )

  const from = label('from (followed by a date, or date and time)', {
    textTransform: 'capitalize',
    end: 'colon',
  })
  const to = label('to (followed by a date, or date and time)', {
    textTransform: 'capitalize',
    end: 'colon',
  })
  const renderTile = ({
    id,
    title,
    arrivalDateLocal,
    departureDateLocal,
    status,
  }: (typeof items)[number]) => {
    // The tile and its "See more" button lead to the same page.
    const path = getStayPath(id)
    return (
      <Tile
        title={title}
        to={path}
        description={
          <>
            <span className={styles.end}>{from + formatStayDay(arrivalDateLocal, currentLanguageCode)}</span>{' '}
            <span className={styles.end}>{to + formatStayDay(departureDateLocal, currentLanguageCode)}</span>
          </>
        }
        tags={[{ name: 'status', element: <StayStatus status={status} /> }]}
        actions={[
          {
            name: label('See more'),
            icon: <SeeMoreIcon aria-hidden />,
            look: ButtonLook.PRIMARY,
            size: Size.SMALL,
            to: path,
            'data-testid': 'corner_action',
          },
        ]}
        data-testid="stays-list-item"
      />
    )
  }

  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      query={withoutOutdated(query)}
      placeholders={<TilePlaceholders withoutImage withoutActions lines={4} />}
      items={items}
      itemRenderer={renderTile}
      search={{ ...parentSearch, searchableKeys, placeholder: label('Ref: Search') }}
      filter={filter}
      hideFilterTitle
      illustration={<ReceptionIllustration />}
      data-testid="stays-list-page"
    />
  )
}
