import type { ReactNode } from 'react'
import { Collection } from 'react-aria-components/Collection'
import { ListBox, ListBoxItem, ListBoxLoadMoreItem } from 'react-aria-components/ListBox'
import type { PopoverProps } from 'react-aria-components/Popover'
import { PopoverOverlay } from '@/components/atoms/Overlay/PopoverOverlay'
import { classNames } from '@/helpers/classNames'
import styles from './OptionList.module.css'
import type { SelectOption } from './selectOption'

interface OptionListProps<Option> extends Pick<PopoverProps, 'placement' | 'UNSTABLE_portalContainer'> {
  options: { id: number; option: Option }[]
  renderOption: (option: Option) => ReactNode
  emptyMessage?: ReactNode
  /** Called when the user scrolls near the end of the list. */
  onLoadMore?: () => void
}

/** The open list of a select. */
export const OptionList = <Option extends SelectOption>({
  options,
  renderOption,
  emptyMessage,
  onLoadMore,
  ...popover
}: OptionListProps<Option>) => (
  // No padding: the list is as wide as the field, which may touch the edge of the window.
  <PopoverOverlay {...popover} offset={4} containerPadding={0} className={styles.popover}>
    <ListBox
      className={styles.list}
      renderEmptyState={() => <div className={styles.empty}>{emptyMessage}</div>}
    >
      <Collection items={options}>
        {({ id, option }) => (
          <ListBoxItem
            id={id}
            textValue={option.label}
            isDisabled={option.disabled}
            className={classNames(styles.option, option.className)}
          >
            {renderOption(option)}
          </ListBoxItem>
        )}
      </Collection>
      {onLoadMore && <ListBoxLoadMoreItem onLoadMore={onLoadMore} />}
    </ListBox>
  </PopoverOverlay>
)
