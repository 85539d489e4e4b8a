/*
 * Renders the start of the title bar: a back button or a menu button, and the page title. It also
 * names the browser tab, even when there is no caption. The menu button works through the side bar
 * context, whose collapsed state also decides whether the mobile side bar is open.
 */
import { useLocation, useNavigate } from 'react-router'
import { ArrowLeftIcon } from '@/assets/icons/legacy/ArrowLeftIcon'
import { NavigatorMenuIcon } from '@/assets/icons/legacy/NavigatorMenuIcon'
import { IconButton } from '@/components/atoms/IconButton/IconButton'
import { BREAKPOINTS } from '@/config/constants'
import { BY_BACK_BUTTON } from '@/helpers/backButton'
import { classNames } from '@/helpers/classNames'
import { useDynamicTabName } from '@/helpers/hooks/useDynamicTabName'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useNavigationHistory } from '@/helpers/hooks/useNavigationHistory'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { getPathAbove } from '@/modules/config/getPathAbove'
import { useSideBarContext } from '../DefaultPage/SideBarContext'
import styles from './TitleBar.module.css'

/** The id of the title, which also labels the `<main>` element. */
export const PAGE_HEADING = 'page-heading'

export const CAPTION_TYPE = {
  /** Neither title nor back button. */
  DISPLAY_CURRENT_SITE: 'level1',
  DISPLAY_PAGE_TITLE: 'level2',
} as const

interface Caption {
  title?: string | null
  hideBackButton?: boolean
  captionType: (typeof CAPTION_TYPE)[keyof typeof CAPTION_TYPE]
  /** The target of the back button. Default: the previous page, or the parent page in a new tab. */
  backButtonCustomPath?: string
  /**
   * Runs before the navigation and cannot cancel it by a return value.
   */
  onBeforeBack?: () => void
}

interface TitleBarNavigationProps {
  caption?: Caption
  /** The title of the browser tab. Default: the caption's title. */
  tabTitle?: string
  tabTitleWithoutAppName?: boolean
  'data-testid'?: string
}

export function TitleBarNavigation({
  caption,
  tabTitle,
  tabTitleWithoutAppName,
  'data-testid': testId = 'titlebar-navigation',
}: TitleBarNavigationProps) {
  // Only null or undefined falls back to the caption's title; an empty `tabTitle` is passed on as
  // it is.
  useDynamicTabName(tabTitle ?? caption?.title, tabTitleWithoutAppName)
  const { isNavigationVisible } = useSideBarContext()
  const { width } = useWindowSize()

  const showsTitle = caption?.captionType === CAPTION_TYPE.DISPLAY_PAGE_TITLE
  // The back button depends on the caption type, not on the title's text, so a page with an empty
  // title still has one.
  const showsBackButton = showsTitle && !caption.hideBackButton
  // The comparison with false is strict: the menu button needs `hideBackButton` to be other than
  // false. `SimplePage` passes a boolean, so its pages show one of the two buttons at most. The
  // window must also be narrow and the navigation visible.
  const showsMenuButton =
    caption && caption.hideBackButton !== false && isNavigationVisible && width <= BREAKPOINTS.M

  return (
    <div
      className={classNames(
        styles.TitleBar_TextContainer,
        (showsBackButton || showsMenuButton) && styles.TitleBar_TextContainerWithBackButton,
      )}
      data-testid={testId}
    >
      {showsBackButton && <BackButton {...caption} data-testid={`${testId}-back-btn`} />}
      {showsMenuButton && <MenuButton />}
      {showsTitle && caption.title && (
        <h1 id={PAGE_HEADING} className={styles.Homepage_Titlebar}>
          {caption.title}
        </h1>
      )}
    </div>
  )
}
TitleBarNavigation.displayName = 'TitleBarNavigation'

type BackButtonProps = Pick<Caption, 'backButtonCustomPath' | 'onBeforeBack'> & { 'data-testid': string }

/**
 * Leaves the page for the custom path, else the last visited path, else the path above the current
 * one.
 */
function BackButton({ backButtonCustomPath, onBeforeBack, 'data-testid': testId }: BackButtonProps) {
  const label = useLabel()
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const { lastPath } = useNavigationHistory()

  const goBack = () => {
    // Called first, so the callback still sees the location of the page being left.
    onBeforeBack?.()
    // The `||` also skips empty strings. With '/sites' as the last path and no custom path, the
    // target is '/sites'; in a new tab there is no last path, so the target is derived from the
    // current one.
    const target = backButtonCustomPath || lastPath || getPathAbove(pathname)
    // Without a last path, the current history entry is replaced instead of a new one being added.
    // This holds for a custom path, too. The state marks the navigation as coming from the back
    // button.
    navigate(target, { replace: !lastPath, state: BY_BACK_BUTTON })
  }

  return (
    <IconButton
      icon={ArrowLeftIcon}
      iconProps={{ className: styles.backIcon }}
      aria-label={label('Return to the previous page')}
      onClick={goBack}
      data-testid={testId}
    />
  )
}

/**
 * Opens the side bar by clearing the shared collapsed flag. It does not close it again; the side
 * bar does that itself.
 */
function MenuButton() {
  const label = useLabel()
  const { isSideBarCollapsed, setIsSideBarCollapsed } = useSideBarContext()
  return (
    <IconButton
      icon={NavigatorMenuIcon}
      aria-label={label('Open navigation')}
      aria-expanded={!isSideBarCollapsed}
      onClick={() => setIsSideBarCollapsed(false)}
      data-testid="back-button"
    />
  )
}
