import { useEffect, useRef, useState, type ReactNode } from 'react'
import { ButtonTask } from '@/components/atoms/Button/PressButton'
import { classNames } from '@/helpers/classNames'
import { useInnerBack } from '@/helpers/hooks/useInnerBack'
import { useLabel } from '@/helpers/hooks/useLabel'
import type { ReactionChoice, ReactionType } from '@/helpers/reactions.helpers'
import { ReactionOptions } from './ReactionOptions'
import styles from './Reactions.module.css'
import { ReactionsButton, type MainButtonValues } from './ReactionsButton'

interface ReactionsProps {
  reactions: ReactionChoice[]
  handleReactionClick: (type: ReactionType) => void
  /** Aligns the menu with the right edge of its button. */
  alignRight?: boolean
  className?: string
  /** The button that opens the menu. */
  children?: ReactNode
  'data-testid'?: string
}

export function Reactions({
  reactions,
  handleReactionClick,
  alignRight = false,
  className,
  children,
  'data-testid': testId = 'reactions',
}: ReactionsProps) {
  const [opener, setOpener] = useState<'hover' | 'press'>()
  const isOpen = opener !== undefined
  const close = () => setOpener(undefined)
  // A menu that only shows because the mouse is there is nothing to go back from.
  useInnerBack(opener === 'press', close)
  const picker = useRef<HTMLDivElement>(null)

  // A mouse closes the menu by leaving it; with touch, a press outside does.
  useEffect(() => {
    if (!isOpen) return undefined
    const closeOutside = (event: Event) => {
      if (!picker.current?.contains(event.target as Node)) setOpener(undefined)
    }
    // In the capture phase, because buttons stop the propagation of pointer events.
    document.addEventListener('pointerdown', closeOutside, true)
    return () => document.removeEventListener('pointerdown', closeOutside, true)
  }, [isOpen])

  const choose = (type: ReactionType) => {
    close()
    // The pressed button disappears with the menu, so keyboard users continue at the button that opened it.
    picker.current?.querySelector('button')?.focus()
    handleReactionClick(type)
  }

  return (
    // oxlint-disable-next-line jsx-a11y/no-static-element-interactions -- for the mouse only; the button opens the menu, too
    <div
      ref={picker}
      className={classNames(styles.picker, isOpen && styles.open, alignRight && styles.right, className)}
      onPointerEnter={event => event.pointerType === 'mouse' && setOpener('hover')}
      onPointerLeave={event => event.pointerType === 'mouse' && close()}
      onKeyUp={event => event.key === 'Escape' && close()}
      data-testid={testId}
    >
      <ButtonTask value={{ 'aria-expanded': isOpen, onClick: () => setOpener('press') }}>
        {children}
      </ButtonTask>
      <ReactionOptions reactions={reactions} handleReactionClick={choose} />
    </div>
  )
}

interface ReactionsWithButtonProps extends Omit<ReactionsProps, 'children'> {
  userReaction?: ReactionType | null
  mainButtonValues: MainButtonValues
}

function useButtonName(userReaction: ReactionType | null | undefined) {
  const label = useLabel()
  return userReaction
    ? `${userReaction} ${label('Ref: reaction. Change reaction')}`
    : label('Ref: No reaction. React')
}

/** For an item's page. The button shows how many users have chosen the same reaction. */
Reactions.Detail = function DetailReactions(props: ReactionsWithButtonProps) {
  const { userReaction, mainButtonValues, 'data-testid': testId = 'reactions', ...picker } = props
  const total = picker.reactions.find(({ type }) => type === userReaction)?.count
  return (
    <Reactions {...picker} data-testid={testId}>
      <ReactionsButton
        {...{ userReaction, mainButtonValues, total }}
        aria-label={useButtonName(userReaction)}
        data-testid={`${testId}-detail-reaction`}
      />
    </Reactions>
  )
}

/** For tiles. The open menu covers the button. */
Reactions.List = function ListReactions(props: ReactionsWithButtonProps) {
  const { userReaction, mainButtonValues, className, 'data-testid': testId = 'reactions', ...picker } = props
  return (
    <Reactions {...picker} className={classNames(styles.list, className)} data-testid={testId}>
      <ReactionsButton
        {...{ userReaction, mainButtonValues }}
        hideLabel
        aria-label={useButtonName(userReaction)}
        data-testid={`${testId}-list-reaction`}
      />
    </Reactions>
  )
}
