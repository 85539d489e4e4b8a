/*
 * Shows the site as a side bar entry with two lines of text, a caption and the site's name.
 */
import { BuildingIcon } from '@/assets/icons/legacy/BuildingIcon'
import { classNames } from '@/helpers/classNames'
import type { SideBarModel } from './sideBarModel'
import { SideBarItem } from './SideBarItem'
import styles from './SideBar.module.css'

type SideBarSiteProps = SideBarModel['site'] & { isCollapsed: boolean }

/** The user's site, which links to the list of sites. */
export function SideBarSite({ title, name, linkTo, active, isCollapsed }: SideBarSiteProps) {
  // An empty name falls back to the caption, so the tooltip and the collapsed entry still have a
  // text. The two lines inside are `children`, which the item drops when collapsed.
  return (
    <div className={styles.site} data-testid="sidebar-site">
      <SideBarItem icon={<BuildingIcon />} title={name || title} {...{ linkTo, active, isCollapsed }}>
        <span className={styles.siteText}>
          <span className={styles.caption}>{title}</span>
          <span className={classNames('bodySBold', styles.siteName)}>{name}</span>
        </span>
      </SideBarItem>
    </div>
  )
}
