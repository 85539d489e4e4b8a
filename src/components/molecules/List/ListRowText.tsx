/*
 * Renders the text part of a row: icons, label, second label and value. The value is a component
 * of its own because a row may also place it outside the link. Attributes that the row doesn't use
 * itself are sorted out by name and put on the label.
 */
import type { HTMLAttributes } from 'react'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import styles from './List.module.css'
import type { ListItem, ListItemIcon } from './types'

interface ListRowTextProps {
  item: ListItem
  testId: string | undefined
}

/**
 * A row's label and value. With a control, they are its `<label>`, so that pressing them works like pressing the
 * control.
 */
export function ListRowText({ item, testId }: ListRowTextProps) {
  const { id, control, wrapLine, icons, label, secondaryLabel, labelClassName } = item
  // `htmlFor` needs a control with the same id, so rows without one get a neutral `span`.
  const Wrapper = control ? 'label' : 'span'
  return (
    <Wrapper
      {...(control && { htmlFor: id })}
      className={classNames(styles.texts, wrapLine && styles.wrapped)}
      data-testid={partId(testId, 'wrapper')}
    >
      <span
        {...getLabelAttributes(item)}
        className={classNames(styles.label, labelClassName)}
        data-testid={partId(testId, 'label')}
      >
        <Icons icons={icons?.filter(({ afterLabel, endIcon }) => !afterLabel && !endIcon)} />
        <span>
          <span className={styles.labelText}>{label}</span> {secondaryLabel}
        </span>
        <Icons icons={icons?.filter(({ afterLabel, endIcon }) => afterLabel && !endIcon)} />
      </span>
      <ListRowValue item={item} testId={testId} />
    </Wrapper>
  )
}

export function ListRowValue({ item: { value, valueClassName }, testId }: ListRowTextProps) {
  // Only missing values are left out: 0 and an empty string still get their element, which a plain
  // truth test would drop.
  if (value === undefined || value === null) return null
  return (
    <span className={classNames(styles.value, valueClassName)} data-testid={partId(testId, 'value')}>
      {value}
    </span>
  )
}

function Icons({ icons = [] }: { icons: ListItemIcon[] | undefined }) {
  // Avoids an empty wrapper, for instance when the filters above leave no icon for this side of
  // the label.
  if (icons.length === 0) return null
  return (
    <span className={styles.icons}>
      {icons.map(({ icon: Icon }, index) => (
        <Icon key={index} aria-hidden />
      ))}
    </span>
  )
}

/**
 * A new field of `ListItem` must be added here as well, or it would end up as an attribute in the
 * DOM. The list spans two lines, hence the split on any run of whitespace. For example, `lang`
 * isn't listed and reaches the label, while `className` is and stays on the row.
 */
const OWN_FIELDS = new Set(
  `id name label secondaryLabel value control quantity icons disabled path externalPath action edit wrapLine
  hide className labelClassName valueClassName data-testid`.split(/\s+/),
)

/** The item's HTML attributes, which go to its label. */
const getLabelAttributes = (item: ListItem): HTMLAttributes<HTMLElement> =>
  Object.fromEntries(Object.entries(item).filter(([field]) => !OWN_FIELDS.has(field)))
