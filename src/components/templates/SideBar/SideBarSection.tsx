/*
 * Renders a titled list of side bar entries. The title is left out when the bar is collapsed, and
 * the entries get the same collapsed state.
 */
import { classNames } from '@/helpers/classNames'
import { getItemKeys } from '@/helpers/getItemKeys'
import type { SideBarItemModel } from './sideBarModel'
import { SideBarItem } from './SideBarItem'
import styles from './SideBar.module.css'

interface SideBarSectionProps {
  title?: string
  items: SideBarItemModel[]
  isCollapsed: boolean
  /** The items scroll below the title. */
  isScrollable?: boolean
}

export function SideBarSection({ title, items, isCollapsed, isScrollable = false }: SideBarSectionProps) {
  // A section without items leaves no trace, not even its title.
  if (items.length === 0) return null
  // The keys derive from the link targets and are read by position below, so they must stay in the
  // order of `items`.
  const keys = getItemKeys(items.map(({ linkTo }) => ({ id: linkTo })))
  return (
    <div
      className={classNames(styles.section, isScrollable && styles.scrollable)}
      data-testid="sidebar-section"
    >
      {title && !isCollapsed && <p className={classNames(styles.caption, styles.sectionTitle)}>{title}</p>}
      <ul className={styles.items}>
        {items.map((item, index) => (
          <li key={keys[index]} data-testid={`side-bar-item-${item.title}-${index}`}>
            <SideBarItem {...item} isCollapsed={isCollapsed} />
          </li>
        ))}
      </ul>
    </div>
  )
}
