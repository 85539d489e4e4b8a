/*
 * Shows the filters in a dialog where choices stay provisional until the user confirms them. It
 * keeps no state of its own: the owner holds both the committed and the pending selection, and
 * learns of each change through the callbacks. Confirming or dismissing tells the owner what to do
 * with the pending changes and then closes the dialog.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Filter } from '@/components/atoms/Filters/Filter'
import type { FilterDefinition, FilteringState } from '@/components/atoms/Filters/types'
import { Modal } from '@/components/molecules/Modal/Modal'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import styles from './FiltersModal.module.css'

interface FiltersModalProps {
  filters: FilterDefinition[]
  isModalOpen: boolean
  /**
   * Called here only with false; opening the dialog is up to the owner.
   */
  setModalState: (isOpen: boolean) => void
  /** The committed selection. */
  filtering: FilteringState
  /** Changes that are not committed yet; they override `filtering`. */
  uncommitedFiltering: FilteringState
  onCommitFilter: () => void
  /**
   * Runs without closing the dialog, so the user can go on choosing after a reset.
   */
  onResetModalFilters: () => void
  onDismissModal: () => void
  handleChange: (id: string, value: string, isSelected?: boolean) => void
  handleCalendarChange?: (id: string, key: string) => void
  languageCode?: string
  'data-testid'?: string | undefined
}

export function FiltersModal({
  filters,
  isModalOpen,
  setModalState,
  filtering,
  uncommitedFiltering,
  onCommitFilter,
  onResetModalFilters,
  onDismissModal,
  handleChange,
  handleCalendarChange,
  languageCode,
  'data-testid': testId,
}: FiltersModalProps) {
  const label = useLabel()
  // Reports the commit before asking to close, so the owner handles the pending changes while the
  // dialog still counts as open.
  const confirm = () => {
    onCommitFilter()
    setModalState(false)
  }
  // Runs when the dialog is closed without confirming. The owner decides in `onDismissModal` what
  // becomes of the pending changes.
  const dismiss = () => {
    onDismissModal()
    setModalState(false)
  }

  // Each filter gets the committed selection overlaid with the pending one. The merge is shallow:
  // `{ a: x, b: y }` with pending `{ b: z }` gives `{ a: x, b: z }`, so a pending entry must hold
  // the full value for its key, not just the difference.
  return (
    <Modal
      id="filters_modal"
      // When a tablet is rotated, all filters may move out of the modal into the bar.
      isOpen={isModalOpen && filters.length > 0}
      title={label('Filters', { textTransform: 'capitalize' })}
      contentClassName={styles.content}
      data-testid={partId(testId, 'modal')}
      onDismiss={dismiss}
      footer={
        <div className={styles.footer}>
          <Button
            look={ButtonLook.PRIMARY}
            srOnlyText={label('Confirm Filters')}
            data-testid={partId(testId, 'confirm-filters')}
            onClick={confirm}
          >
            {label('confirm', { textTransform: 'capitalize' })}
          </Button>
          <Button
            look={ButtonLook.TERTIARY}
            srOnlyText={label('Reset Filters')}
            data-testid={partId(testId, 'reset-filters')}
            onClick={onResetModalFilters}
          >
            {label('reset', { textTransform: 'capitalize' })}
          </Button>
        </div>
      }
    >
      <Modal.ColumnLayout>
        {filters.map(filter => (
          <Filter
            key={filter.id}
            filter={filter}
            filtering={{ ...filtering, ...uncommitedFiltering }}
            label={label}
            languageCode={languageCode}
            handleChange={handleChange}
            handleCalendarChange={handleCalendarChange}
            data-testid={partId(testId, `${filter.id}-filter`)}
          />
        ))}
      </Modal.ColumnLayout>
    </Modal>
  )
}
