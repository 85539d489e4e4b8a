/*
 * Pairs both layouts; the mobile one loads when first rendered.
 */
import { lazy } from 'react'
import { DesktopSideBar } from './DesktopSideBar'

export const SideBar = { Desktop: DesktopSideBar, Mobile: lazy(() => import('./MobileSideBar')) }
