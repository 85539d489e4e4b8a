/*
 * Draws the filters of a list in three places: a row in the bar, a modal, and a hidden container.
 * `useFilters` sorts the definitions into these groups and supplies the handlers, which end in
 * `onCommit` when a selection is to take effect. The committed selection comes in from the parent
 * as `filtering`, while the choices still open in the modal are kept by `useFilters`.
 */
import { Filter } from '@/components/atoms/Filters/Filter'
import type { FilterDefinition, FilteringState } from '@/components/atoms/Filters/types'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { FiltersModal } from './FiltersModal'
import styles from './ListPage.module.css'
import { useFilters } from './useFilters'

interface ListFiltersProps {
  filters: FilterDefinition[]
  filtering: FilteringState
  /**
   * Receives the whole selection that is to apply from now on. The parent must hand it back as
   * `filtering`, because the filters are drawn from that.
   */
  onCommit: (filtering: FilteringState) => void
  /**
   * The parent owns this state, since the button that opens the modal is drawn outside this
   * component.
   */
  isModalOpen: boolean
  setModalState: (isOpen: boolean) => void
  hideTitle: boolean
  'data-testid': string | undefined
}

/** The filters of a list: those in the bar, those in the modal, and the invisible ones. */
export function ListFilters(props: ListFiltersProps) {
  const { filters, filtering, onCommit, isModalOpen, setModalState, hideTitle, 'data-testid': testId } = props
  const label = useLabel()
  const { currentLanguageCode } = useLanguage()
  // `selectedFilters` can differ from `filtering` while the modal is open: it has the choices that
  // were not confirmed yet. The modal gets both. The bar and the modal also share
  // `handleFilterChange`, so it is up to `useFilters` whether a choice is committed at once or has
  // to wait.
  const { visibleFilters, invisibleFilters, modalFilters, selectedFilters, ...handlers } = useFilters({
    filters,
    filtering,
    handleChange: onCommit,
  })

  // Used for the bar and for the hidden filters, so that both react to changes in the same way.
  // The hidden ones are mounted like the others, but can't be seen or reached by the user.
  const drawFilter = (filter: FilterDefinition) => (
    <Filter
      key={filter.id}
      filter={filter}
      filtering={filtering}
      label={label}
      languageCode={currentLanguageCode}
      className={filter.wrapperClassName}
      handleChange={handlers.handleFilterChange}
      handleCalendarChange={handlers.handleCalendarChange}
      data-testid={partId(testId, filter.id)}
    />
  )

  return (
    <div className={styles.filters}>
      {!hideTitle && (
        <Title tag={TitleTag.H2} size={TitleSize.BODYMBOLD}>
          {label('Filters')}
        </Title>
      )}
      {visibleFilters.length > 0 && <div className={styles.filterRow}>{visibleFilters.map(drawFilter)}</div>}
      <FiltersModal
        filters={modalFilters}
        isModalOpen={isModalOpen}
        setModalState={setModalState}
        filtering={filtering}
        uncommitedFiltering={selectedFilters}
        onCommitFilter={handlers.onCommitFilter}
        onResetModalFilters={handlers.resetModalFilters}
        onDismissModal={handlers.onDismissModal}
        handleChange={handlers.handleFilterChange}
        handleCalendarChange={handlers.handleCalendarChange}
        languageCode={currentLanguageCode}
        data-testid={partId(testId, 'modal')}
      />
      {invisibleFilters.length > 0 && <div hidden>{invisibleFilters.map(drawFilter)}</div>}
    </div>
  )
}
