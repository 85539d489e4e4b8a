/*
 * Offers the search field, the date range and the buttons for export and refresh. The search term
 * and the dates are not kept in state here: a change goes to `changeFilters`, which writes it to
 * the URL, and comes back as new props. The export works with these same filters, while a refresh
 * is left to the parent.
 */
import { DownloadIcon } from '@/assets/icons/legacy/DownloadIcon'
import { RefreshIcon } from '@/assets/icons/legacy/RefreshIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { DateRange } from '@/components/molecules/DateRange/DateRange'
import { SearchBar } from '@/components/molecules/SearchBar/SearchBar'
import { Size } from '@/config/constants'
import { formatDayBoundary } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useDownloadSRLHelpdeskExport } from '../../hooks/useDownloadSRLHelpdeskExport'
import type { useFilters } from '../../hooks/useFilters'
import styles from './List.module.css'

/**
 * Given to the search bar as its debounce. A changed term that reaches `changeFilters` adds a
 * history entry and gives the list new filters to load, so without a pause one typed word could
 * cost several of each.
 */
const QUIET_PERIOD = 700

interface ListControlsProps extends ReturnType<typeof useFilters> {
  isRefreshing: boolean
  onRefresh: () => unknown
  label: Label
}

/**
 * Each control passes only its own fields to `changeFilters`, so a new search term leaves the
 * dates alone. The date range passes both dates each time, and a cleared day becomes undefined,
 * which removes its parameter from the URL.
 */
export function ListControls({
  filters,
  searchString,
  changeFilters,
  isRefreshing,
  onRefresh,
  label,
}: ListControlsProps) {
  const { currentLanguageCode } = useLanguage()
  // Uses the filters from the URL, so a term that the debounce still holds back is not part of the
  // export yet.
  const { downloadExport, exportIsLoading } = useDownloadSRLHelpdeskExport(filters)
  return (
    <SearchBar
      withCardWrapper
      collapsible
      searchString={searchString}
      debounce={QUIET_PERIOD}
      handleChange={searchTerm => changeFilters({ searchTerm })}
      right={[
        <DateRange
          key="days"
          id="date-range-filter"
          modalTitle={label('Ref: Dates')}
          label={label}
          languageCode={currentLanguageCode}
          currentDateRangeIso={[filters.startDate, filters.endDate]}
          onChange={([start, end]) =>
            changeFilters({
              startDate: start ? formatDayBoundary(start, false) : undefined,
              endDate: end ? formatDayBoundary(end, true) : undefined,
            })
          }
        />,
        <Button
          key="export"
          look={ButtonLook.TERTIARY}
          size={Size.SMALL}
          affix={DownloadIcon}
          srOnlyText={label('Ref: Export')}
          loading={exportIsLoading}
          onClick={downloadExport}
        />,
        <Button
          key="refresh"
          look={ButtonLook.TERTIARY}
          size={Size.SMALL}
          affix={RefreshIcon}
          srOnlyText={label('Ref: SRL list refresh')}
          className={isRefreshing ? styles.refreshing : undefined}
          onClick={onRefresh}
        />,
      ]}
    />
  )
}
