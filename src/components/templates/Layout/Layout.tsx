/*
 * Arranges a page's content in one column, or in two when there is a second column or a side
 * image, and places the bar of actions among them. The window's width and the behavior type
 * together decide where the top content and the bar go. The space measured for the bar comes back
 * as padding below the columns in narrow windows.
 */
import type { ReactNode } from 'react'
import { TunnelStepper } from '@/components/molecules/Stepper/TunnelStepper'
import { BREAKPOINTS } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { BottomBar, type BottomBarConfig } from '../BottomBar/BottomBar'
import { useBottomBarSpace } from '../BottomBar/useBottomBarSpace'
import styles from './Layout.module.css'

export { BottomBarPosition } from '../BottomBar/BottomBar'

export const MainWidth = { NARROW: 1, WIDE: 2 } as const
export type MainWidth = (typeof MainWidth)[keyof typeof MainWidth]

/**
 * The values are indexes into `BEHAVIOR_CLASSES`. `SuccessPage` is 0, so a given type has to be
 * told from a missing one by comparing with undefined; a truthiness test would drop its class.
 */
export const LayoutBehaviorType = {
  SuccessPage: 0,
  DetailWithImagePage: 1,
  CenteredPage: 2,
  DoubleColumnCenteredBottomBarAndSideImageOnMobile: 3,
} as const
export type LayoutBehaviorType = (typeof LayoutBehaviorType)[keyof typeof LayoutBehaviorType]

/**
 * The order must match the values of `LayoutBehaviorType`: type 3, for example, picks
 * `barBelowColumns`.
 */
const BEHAVIOR_CLASSES = [
  styles.successPage,
  styles.detailWithImagePage,
  styles.centeredPage,
  styles.barBelowColumns,
]

interface LayoutProps {
  mainWidth?: MainWidth
  sideImage?: ReactNode
  layoutBehaviorType?: LayoutBehaviorType
  /** Shown above the columns. */
  topContent?: ReactNode
  bottomBar?: BottomBarConfig
  children?: ReactNode
  secondColumn?: ReactNode
  /** Shows the stepper of the flow that the page belongs to. */
  withStepper?: boolean
}

/** The content of a page in one or two columns, with its bar of actions. */
export function Layout({
  mainWidth = MainWidth.NARROW,
  sideImage,
  layoutBehaviorType,
  topContent,
  bottomBar,
  children,
  secondColumn,
  withStepper = false,
}: LayoutProps) {
  // Both would take the place beside the main column, so a caller may pass only one of them.
  if (secondColumn && sideImage) {
    throw new Error('Combining two column layout with side image is forbidden')
  }
  const isNarrow = useWindowSize().width < BREAKPOINTS.L
  const { barSpace, bottomBarRef } = useBottomBarSpace()

  const isBarBelow =
    layoutBehaviorType === LayoutBehaviorType.DoubleColumnCenteredBottomBarAndSideImageOnMobile
  // In narrow windows a success page shows its top content above the columns like other pages. The
  // two places test opposite conditions, so it never appears twice.
  const isTopInMain = layoutBehaviorType === LayoutBehaviorType.SuccessPage && !isNarrow
  // Rendered in exactly one place: below the columns if `isBarBelow`, otherwise at the end of the
  // second column, or of the main column if there is no second one. The ref therefore has a single
  // owner.
  const bar = <BottomBar bottomBar={bottomBar} bottomBarRef={bottomBarRef} />

  return (
    <div
      className={classNames(
        styles.layout,
        sideImage && styles.withSideImage,
        !bottomBar && styles.withoutBottomBar,
        layoutBehaviorType !== undefined && BEHAVIOR_CLASSES[layoutBehaviorType],
      )}
    >
      {withStepper && (
        <div className={styles.stepper}>
          <TunnelStepper horizontalOnly />
        </div>
      )}
      {topContent && !isTopInMain && <div className={styles.top}>{topContent}</div>}
      <div
        className={styles.columns}
        style={{ paddingBottom: isNarrow ? Math.max(0, barSpace - 24) : undefined }}
        data-testid="layout-columns"
      >
        <div
          className={classNames(styles.column, mainWidth === MainWidth.WIDE && styles.wide)}
          data-testid="layout-main-column"
        >
          {isTopInMain && topContent}
          {children}
          {!secondColumn && !isBarBelow && bar}
        </div>
        {secondColumn && (
          <div className={styles.column}>
            {secondColumn}
            {!isBarBelow && bar}
          </div>
        )}
        {sideImage && (
          <div className={classNames(styles.column, styles.sideImage)} data-testid="layout-side-image">
            {sideImage}
          </div>
        )}
      </div>
      {isBarBelow && bar}
    </div>
  )
}
