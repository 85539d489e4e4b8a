import type { ReactNode } from 'react'
import { ListBox, ListBoxItem } from 'react-aria-components/ListBox'
import { Popover, type PopoverProps } from 'react-aria-components/Popover'
import { classNames } from '@/helpers/classNames'
import styles from './OptionList.module.css'
import type { SelectOption } from './selectOption'

interface OptionListProps<Option> extends Pick<PopoverProps, 'placement' | 'UNSTABLE_portalContainer'> {
  options: { id: number; option: Option }[]
  renderOption: (option: Option) => ReactNode
  emptyMessage?: ReactNode
}

/** The open list of a select. */
export const OptionList = <Option extends SelectOption>({
  options,
  renderOption,
  emptyMessage,
  ...popover
}: OptionListProps<Option>) => (
  // As wide as the field, so it may reach the edge of the window where the field does.
  <Popover {...popover} offset={4} containerPadding={0} className={styles.popover}>
    <ListBox
      className={styles.list}
      items={options}
      renderEmptyState={() => <div className={styles.empty}>{emptyMessage}</div>}
    >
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
    </ListBox>
  </Popover>
)
