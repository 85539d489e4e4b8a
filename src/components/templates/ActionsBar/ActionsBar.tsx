/*
 * Renders a page's buttons in a card that sticks to the bottom of the window, or stays in the flow
 * when the keyboard is open or the bar is too tall. `ActionsBar` and `ActionsBar.Static` differ
 * only in the `isStatic` they give to `Bar`, which adds the measured height to the decision.
 * `styleButtons` rewrites the buttons among the children, so callers needn't choose looks or test
 * ids.
 */
import { Children, cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'
import type { ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/molecules/Card/Card'
import { classNames } from '@/helpers/classNames'
import { useKeyboardOpen } from '@/helpers/hooks/useKeyboardOpen'
import { getDisplayName } from '../Container/displayName'
import { useTallBar } from '../BottomBar/useTallBar'
import styles from './ActionsBar.module.css'
import { getLookByPosition } from './lookByPosition'

interface ActionsBarProps {
  children?: ReactNode
  className?: string
  /** In wide windows, places the bar in the main column instead of the side column. */
  inMainColumn?: boolean
  'data-testid'?: string
}

type ButtonElement = ReactElement<{ look?: ButtonLook; fullWidth?: boolean; 'data-testid'?: string }>

const isFragment = (child: ReactNode): child is ReactElement<{ children?: ReactNode }> =>
  isValidElement(child) && child.type === Fragment

/** Sets the look of each button by its position, including those in fragments. */
function styleButtons(children: ReactNode, count = { buttons: 0 }): ReactNode {
  // `count` is one object that the recursion shares, so positions go on after a fragment: two
  // buttons in a fragment leave position 2 to the button behind it.
  return Children.map(children, child => {
    if (isFragment(child)) return <>{styleButtons(child.props.children, count)}</>
    // Only fragments are searched. A button inside another element is returned as it is and takes
    // no position.
    if (getDisplayName(child) !== 'Button') return child
    const button = child as ButtonElement
    const look = button.props.look ?? getLookByPosition(count.buttons)
    count.buttons += 1
    // Replaces the caller's `fullWidth` and test id, but not a look that was given.
    return cloneElement(button, { look, fullWidth: true, 'data-testid': `button-action-${look}` })
  })
}

function Bar({
  children,
  className,
  isStatic: isAlwaysStatic,
  'data-testid': testId = 'actions-bar',
}: ActionsBarProps & { isStatic: boolean }) {
  const { isTall, tallBarRef } = useTallBar()
  // The measured height can make a bar static, but never makes a static one sticky.
  const isStatic = isAlwaysStatic || isTall
  return (
    <div
      ref={tallBarRef}
      className={classNames('screenOnly', styles.actionsBar, !isStatic && styles.sticky, className)}
      data-testid={testId}
      data-static={isStatic || undefined}
    >
      <Card>
        <div className={styles.actions}>{styleButtons(children)}</div>
      </Card>
    </div>
  )
}

/** The page's buttons. They stay visible at the bottom of the window while the page scrolls. */
export function ActionsBar(props: ActionsBarProps) {
  return <Bar {...props} isStatic={useKeyboardOpen()} />
}

function StaticActionsBar(props: ActionsBarProps) {
  return <Bar {...props} isStatic />
}

ActionsBar.displayName = 'ActionsBar'
StaticActionsBar.displayName = 'ActionsBar.Static'

ActionsBar.Static = StaticActionsBar
