/*
 * Pairs the two side bar layouts, both loaded with this module.
 */
import { DesktopSideBar } from './DesktopSideBar'
import { MobileSideBar } from './MobileSideBar'

export const SideBar = { Desktop: DesktopSideBar, Mobile: MobileSideBar }
