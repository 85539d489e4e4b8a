/*
 * Draws the navigation column for wide windows from a model and a collapsed flag. It keeps no
 * state of its own: the toggle reports the opposite of the current flag, and the column changes
 * once the owner passes the new value back in.
 */
import { ChevronLeftIcon } from '@/assets/icons/legacy/ChevronLeftIcon'
import { ChevronRightIcon } from '@/assets/icons/legacy/ChevronRightIcon'
import { IconButton } from '@/components/atoms/IconButton/IconButton'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { SideBarContent } from './SideBarContent'
import { SideBarHeader } from './SideBarHeader'
import type { SideBarModel } from './sideBarModel'
import styles from './SideBar.module.css'

interface DesktopSideBarProps {
  /**
   * Spread into the props of `SideBarContent`, so a new field of the model reaches the content
   * without a change here.
   */
  model: SideBarModel
  /**
   * Names the `<nav>` in both states, whereas the header shows it only while the column is
   * expanded.
   */
  title: string
  isSideBarCollapsed: boolean
  /**
   * Receives the wanted state rather than a bare signal: a press on a collapsed column passes
   * `false`.
   */
  onSideBarCollapsed: (isCollapsed: boolean) => void
  'data-testid'?: string
}

/** A fixed column on the left, which users can collapse to its icons. */
export function DesktopSideBar({
  model,
  title,
  isSideBarCollapsed,
  onSideBarCollapsed,
  'data-testid': testId = 'sidebar',
}: DesktopSideBarProps) {
  const label = useLabel()
  return (
    <nav
      className={classNames('screenOnly', styles.sideBarWrapper, isSideBarCollapsed && styles.collapsed)}
      aria-label={title}
      data-testid={testId}
    >
      <SideBarHeader title={isSideBarCollapsed ? undefined : title}>
        <IconButton
          icon={isSideBarCollapsed ? ChevronRightIcon : ChevronLeftIcon}
          aria-label={label(isSideBarCollapsed ? 'Ref: expand menu' : 'Ref: collapse menu')}
          aria-expanded={!isSideBarCollapsed}
          onClick={() => onSideBarCollapsed(!isSideBarCollapsed)}
          data-testid="sidebar-toggle-button"
        />
      </SideBarHeader>
      <SideBarContent {...model} isCollapsed={isSideBarCollapsed} />
    </nav>
  )
}
