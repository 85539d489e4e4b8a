/*
 * Sorts the options by their group and shows each group as an accordion section of checkboxes. All
 * sections are open at first and close independently. Ticking a box reports the option's value
 * with its new state.
 */
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { Accordion } from './Accordion'
import type { FilterControlProps } from './filterProps'
import styles from './Filters.module.css'
import type { FilterOption } from './types'

/** One accordion section for each group of options. Options without a group are not shown. */
export function CheckboxGroupFilter(props: FilterControlProps) {
  const { options, selectedValues, label, onChange, testId } = props
  const groups = groupOptions(options)

  // Inside the callback, `groupOptions` is the array of one group and hides the function of that
  // name. Box ids count within the group, such as `Numbers_0`, and tie each label to its box.
  return (
    <Accordion
      allowMultipleSectionOpen
      defaultOpenedSections={[...groups.keys()]}
      titleCustomClass="bodySBold"
      data-testid={testId}
      sections={[...groups].map(([group, groupOptions]) => ({
        id: group,
        title: label(group),
        content: groupOptions.map((option, index) => (
          <label key={option.value} htmlFor={`${group}_${index}`} className={styles.checkboxRow}>
            {option.label}
            <Checkbox
              id={`${group}_${index}`}
              name={group}
              value={option.value}
              checked={selectedValues.includes(option.value)}
              data-testid={`checkbox-group-${testId}-${group}-${index}`}
              onClick={(_event, { checked }) => onChange(option.value, checked)}
            />
          </label>
        )),
      }))}
    />
  )
}

/**
 * A Map keeps insertion order, so sections appear in the order in which their groups first occur,
 * and options keep their order within a group.
 */
function groupOptions(options: FilterOption[]) {
  const groups = new Map<string, FilterOption[]>()
  for (const option of options) {
    if (option.group) groups.set(option.group, [...(groups.get(option.group) ?? []), option])
  }
  return groups
}
