import {
  useLayoutEffect,
  type CSSProperties,
  type MouseEvent,
  type ReactNode,
  type Ref,
  type UIEventHandler,
} from 'react'
import { useLocation } from 'react-router'
import { ROUTES_WITHOUT_NAVIGATION } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { BottomBar, type BottomBarConfig } from '../BottomBar/BottomBar'
import { useBottomBarSpace } from '../BottomBar/useBottomBarSpace'
import { keepFocusInView } from './keepFocusInView'
import { useSideBarContext } from './SideBarContext'
import { useFocusOnArrival } from './useFocusOnArrival'
import { useScrollMemory } from './useScrollMemory'
import { RESULT_HEADING } from '../ResultColumns/ResultHeading'
import { PAGE_HEADING } from '../TitleBar/TitleBarNavigation'
import styles from './DefaultPage.module.css'

export interface StylingOptions {
  /** Class name for the background of the content area. */
  pageBackground?: string
}

export interface DefaultPageProps {
  titleBar?: ReactNode
  /** The id of the heading that labels the `<main>` element. Default: the title in the title bar. */
  headingId?: string
  bottomBar?: BottomBarConfig
  withNavBar?: boolean
  children?: ReactNode
  stylingOptions?: StylingOptions
  /** The content area, which is the element that scrolls. */
  contentRef?: Ref<HTMLDivElement>
  className?: string
  onScroll?: UIEventHandler
  'data-testid'?: string
}

/** The frame of every page: title bar, scrolling content, the page's actions, and space for the side bar. */
export function DefaultPage({
  titleBar,
  headingId = PAGE_HEADING,
  bottomBar,
  withNavBar = true,
  children,
  stylingOptions,
  contentRef,
  className,
  onScroll,
  'data-testid': testId = 'default-page',
}: DefaultPageProps) {
  const { pathname } = useLocation()
  const { isSideBarCollapsed, setIsNavigationVisible } = useSideBarContext()
  const isNavigationVisible =
    withNavBar && !ROUTES_WITHOUT_NAVIGATION.some(prefix => pathname.startsWith(prefix))
  const main = useFocusOnArrival(headingId === RESULT_HEADING)
  useScrollMemory(main)
  const { barSpace, bottomBarRef } = useBottomBarSpace()

  // A layout effect, so that the title bar doesn't change visibly after the first paint.
  useLayoutEffect(
    () => setIsNavigationVisible(isNavigationVisible),
    [isNavigationVisible, setIsNavigationVisible],
  )

  return (
    <div
      id="Page"
      className={classNames(
        styles.page,
        isNavigationVisible && (isSideBarCollapsed ? styles.withSideBarCollapsed : styles.withSideBarFull),
        className,
      )}
      data-testid={testId}
    >
      <SkipLink />
      {titleBar}
      <div
        id="Content"
        role="presentation"
        ref={contentRef}
        className={classNames(styles.content, stylingOptions?.pageBackground)}
        onScroll={onScroll}
        onKeyUp={keepFocusInView}
      >
        <main
          id="main-content"
          ref={main}
          tabIndex={-1}
          aria-labelledby={headingId}
          className={styles.main}
          style={{ '--bar-space': `${barSpace}px` } as CSSProperties}
        >
          {children}
        </main>
        {bottomBar?.actions?.length ? <BottomBar bottomBar={bottomBar} bottomBarRef={bottomBarRef} /> : null}
      </div>
    </div>
  )
}

function SkipLink() {
  const label = useLabel()
  const skip = (event: MouseEvent) => {
    event.preventDefault()
    const main = document.getElementById('main-content')
    main?.scrollIntoView()
    main?.focus({ preventScroll: true })
  }
  return (
    <a id="skip-nav" href="#main-content" className={styles.skipLink} onClick={skip}>
      {label('Ref: Skip to main content')}
    </a>
  )
}
