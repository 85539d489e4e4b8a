/*
 * Renders one entry of the side bar as a link with an icon and, unless collapsed, its text. The
 * entry of the current page is marked for styling and for screen readers, and scrolls itself into
 * view.
 */
import { useEffect, useRef, type ReactNode } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import { Tooltip, TOOLTIP_IDS, TooltipPlace } from '@/components/atoms/Tooltip/Tooltip'
import { BREAKPOINTS } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import type { SideBarItemModel } from './sideBarModel'
import styles from './SideBar.module.css'

interface SideBarItemProps extends SideBarItemModel {
  isCollapsed: boolean
  /** Shown beside the icon. Default: the title. */
  children?: ReactNode
}

export function SideBarItem({
  icon,
  title,
  linkTo,
  active = false,
  isCollapsed,
  children,
}: SideBarItemProps) {
  const frame = useRef<HTMLSpanElement>(null)
  // Without the tooltip the link holds the same content directly.
  const hasTooltip = useWindowSize().width >= BREAKPOINTS.M

  // Scrolls to the entry of the current page.
  useEffect(() => {
    // With 'nearest', an entry that is already in view does not move the list.
    if (active) frame.current?.scrollIntoView({ block: 'nearest' })
  }, [active])

  // When collapsed, `children` are ignored and the title stays for screen readers, since the icon
  // is hidden from them and the link would have no name.
  const content = (
    <span ref={frame} className={styles.linkContent}>
      <span className={styles.icon} aria-hidden>
        {icon}
      </span>
      {isCollapsed ? (
        <span className="sr-only">{title}</span>
      ) : (
        (children ?? <span className={styles.itemTitle}>{title}</span>)
      )}
    </span>
  )

  return (
    <Link
      to={linkTo}
      className={classNames(styles.link, active && styles.active)}
      aria-current={active ? 'page' : undefined}
    >
      {hasTooltip ? (
        <Tooltip
          content={title}
          place={TooltipPlace.Right}
          tooltipId={TOOLTIP_IDS.SIDEBAR_TOOLTIP}
          tab-index={-1}
        >
          {content}
        </Tooltip>
      ) : (
        content
      )}
    </Link>
  )
}
