/*
 * Decides which actions of a tile stand as buttons of their own and which go into a panel. A short
 * list is drawn in full; a longer one keeps its first action visible beside the toggle, unless the
 * limit is below 1. Visible actions pass through one helper, which draws either a button or the
 * action's own element.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonPopoverList } from './ButtonPopoverList'
import styles from './Tile.module.css'
import type { PopoverPosition, TileAction } from './types'

interface TileActionsProps {
  /**
   * Names serve as keys, so they must be unique within a tile.
   */
  actions: TileAction[]
  moreActionText: string | undefined
  popoverPosition: PopoverPosition | undefined
  actionsCollapseAfter: number | undefined
  isLabelled: boolean
  'data-testid': string
}

export function TileActions({
  actions,
  moreActionText,
  popoverPosition,
  actionsCollapseAfter = 3,
  isLabelled,
  'data-testid': testId,
}: TileActionsProps) {
  const [firstAction, ...furtherActions] = actions
  if (!firstAction) return null
  // The limit itself already collapses: with the default of 3, two actions are drawn singly, but
  // three are not.
  if (actions.length < actionsCollapseAfter)
    return actions.map((action, index) => (
      <ActionButton
        key={action.name}
        action={action}
        isLabelled={isLabelled}
        data-testid={`${testId}-${index}`}
      />
    ))

  // Without this case a limit of 0 would still leave the first action outside the panel.
  const isAllCollapsed = actionsCollapseAfter < 1
  return (
    <>
      <ButtonPopoverList
        list={isAllCollapsed ? actions : furtherActions}
        srOnlyText={moreActionText}
        popoverPosition={popoverPosition}
        data-testid={`${testId}-${isAllCollapsed ? 'tile-actions' : 'more'}`}
      />
      {!isAllCollapsed && (
        <ActionButton action={firstAction} isLabelled={isLabelled} data-testid={`${testId}-first`} />
      )}
    </>
  )
}

interface ActionButtonProps {
  action: TileAction
  isLabelled: boolean
  'data-testid': string
}

function ActionButton({ action, isLabelled, 'data-testid': testId }: ActionButtonProps) {
  // What remains in buttonProps is spread last onto the button, so it wins over the look, class
  // and test id set there.
  const { name, icon, otherNames = [], customAction, ...buttonProps } = action
  if (customAction) return customAction
  return (
    <Button
      look={ButtonLook.TERTIARY}
      className={isLabelled ? undefined : styles.iconAction}
      srOnlyText={isLabelled ? undefined : name}
      data-testid={testId}
      {...buttonProps}
    >
      {icon}
      {isLabelled && (
        <span className={styles.actionName}>
          {name}
          {otherNames.map(otherName => (
            <span key={otherName} aria-hidden>
              {otherName}
            </span>
          ))}
        </span>
      )}
    </Button>
  )
}
