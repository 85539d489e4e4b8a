/*
 * Renders the bar with a page's buttons or custom content and decides whether it floats. The
 * position, the keyboard, the window's height and the bar's own height all feed `isStatic`, which
 * sets the class, the `data-static` attribute and whether the parent gets the element.
 * `BarContent` picks what goes into the card. The component is memoised, so it skips a render of
 * its parent only if its props, including the config object, are the same ones.
 */
import { memo, type ReactNode, type Ref } from 'react'
import { Card } from '@/components/molecules/Card/Card'
import { classNames } from '@/helpers/classNames'
import { useKeyboardOpen } from '@/helpers/hooks/useKeyboardOpen'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { ActionButtons, type ActionsBarAction } from './ActionButtons'
import { useTallBar } from './useTallBar'
import styles from './BottomBar.module.css'

export const BottomBarType = { ACTIONS_BAR: 'actionsBar', CUSTOM_BAR: 'customBar' } as const
export type BottomBarType = (typeof BottomBarType)[keyof typeof BottomBarType]

export const BottomBarPosition = { STATIC: 'static', DYNAMIC: 'dynamic' } as const
export type BottomBarPosition = (typeof BottomBarPosition)[keyof typeof BottomBarPosition]

export interface BottomBarConfig {
  type: BottomBarType
  actions?: ActionsBarAction[]
  /** Shown above the buttons. */
  topContent?: ReactNode
  /** The content of a CUSTOM_BAR. */
  children?: ReactNode
  /**
   * Anything but STATIC counts as dynamic, so a config without a position may float.
   */
  position?: BottomBarPosition
  label?: ReactNode
}

interface BottomBarProps {
  bottomBar?: BottomBarConfig
  /** Receives the bar only while it floats over the content. */
  bottomBarRef?: Ref<HTMLDivElement>
}

/**
 * The page's buttons. A DYNAMIC bar floats above the bottom of the window, unless that leaves too little space for the
 * content.
 */
export const BottomBar = memo(function BottomBar({ bottomBar, bottomBarRef }: BottomBarProps) {
  const isKeyboardOpen = useKeyboardOpen()
  const { height } = useWindowSize()
  // In a window 900 px high, a floating bar becomes static above 300 px and floats again at 225 px
  // or less.
  const { isTall, tallBarRef } = useTallBar()
  const isStatic =
    bottomBar?.position === BottomBarPosition.STATIC || isKeyboardOpen || height <= 400 || isTall
  // Withdrawing the ref makes React run its cleanup, which in `useBottomBarSpace` sets the space
  // to 0. Otherwise the page would keep a gap for a bar that is in its flow.
  return (
    <div
      ref={isStatic ? undefined : bottomBarRef}
      className={classNames('screenOnly', styles.bottomBar, !isStatic && styles.fixedBarWrapper)}
      data-static={isStatic || undefined}
    >
      {bottomBar && (
        <div ref={tallBarRef}>
          <Card>
            {bottomBar.label && <p className={classNames('bodyMBold', styles.label)}>{bottomBar.label}</p>}
            <BarContent {...bottomBar} />
          </Card>
        </div>
      )}
    </div>
  )
})

function BarContent({ type, topContent, actions = [], children }: BottomBarConfig) {
  // A custom bar ignores `topContent` and `actions`.
  if (type === BottomBarType.CUSTOM_BAR) return children
  if (type !== BottomBarType.ACTIONS_BAR) return null
  return (
    <div className={styles.content}>
      {topContent && (
        <div id="ActionsBarTopContent" className={styles.topContent}>
          {topContent}
        </div>
      )}
      {actions.length > 0 && <ActionButtons actions={actions} />}
    </div>
  )
}
