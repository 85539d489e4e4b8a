import { Children, cloneElement, Fragment, type ReactElement, type ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import { useIsWideWindow } from '@/helpers/hooks/useIsWideWindow'
import styles from './Container.module.css'
import { getDisplayName, isActionsBar, isOneOf } from './displayName'
import { useMovable } from './useMovable'

interface ContainerProps {
  children?: ReactNode
  className?: string
  'data-testid'?: string
}

interface SideBottomSection {
  sideBottomSection?: ReactNode
}

interface NotificationContent {
  notificationContent?: ReactNode
}

type Slot = ReactElement<{ children?: ReactNode; inMainColumn?: boolean }>

const MAIN = ['Column.Main']
const SIDE = ['Column.Side', 'Column.Complementary']
const COLUMNS = [...MAIN, ...SIDE]

/**
 * Adds `extra` at the start or end of the columns with the given names. All columns get the same element structure, so
 * that React keeps their state, such as typed text, when a tablet is rotated.
 */
function addToColumns(names: string[], children: ReactNode, extra: ReactNode, place: 'start' | 'end') {
  return Children.toArray(children).map(child => {
    if (!isOneOf(COLUMNS, child)) return child
    const column = child as Slot
    const addition = isOneOf(names, column) && extra
    return cloneElement(
      column,
      {},
      place === 'start' && addition,
      <Fragment>{column.props.children}</Fragment>,
      place === 'end' && addition,
    )
  })
}

/**
 * A layout with exactly two columns, which are stacked in narrow windows. It may also contain an `ActionsBar`, which
 * wide windows show in one of the columns. Pages with a single column need no container.
 */
export function Container({ children, className, 'data-testid': testId = 'container' }: ContainerProps) {
  const isWide = useIsWideWindow()
  const slots = Children.toArray(children) as Slot[]
  const bar = slots.find(isActionsBar)
  const movable = useMovable(bar)

  const unknownChild = slots.find(slot => !isOneOf(COLUMNS, slot) && !isActionsBar(slot))
  if (unknownChild) throw new Error(`${getDisplayName(unknownChild)} is not allowed as Container children`)
  if (slots.filter(slot => isOneOf(COLUMNS, slot)).length !== 2) {
    throw new Error('Container has to have 2 columns')
  }

  const isBarInMain = Boolean(bar?.props.inMainColumn)
  const placeInContainer = !isWide && movable.place
  const placeInColumn = isWide && bar && movable.place
  return (
    <section
      className={classNames(styles.container, isBarInMain && styles.actionsInMain, className)}
      data-testid={testId}
    >
      {addToColumns(
        isBarInMain ? MAIN : SIDE,
        slots.map(slot => (slot === bar ? placeInContainer : slot)),
        placeInColumn,
        'end',
      )}
      {movable.element}
    </section>
  )
}

function CenteredContainer({ className, ...props }: ContainerProps) {
  return <Container {...props} className={classNames(styles.centered, className)} />
}

/**
 * In narrow windows, the notification is at the start of the page and the bottom section at its end. In wide ones, they
 * are at the start of the main column and at the end of the side column.
 */
function ContainerWithAdditionalSections({
  notificationContent,
  sideBottomSection,
  children,
  ...props
}: ContainerProps & NotificationContent & SideBottomSection) {
  const isWide = useIsWideWindow()
  const notification = useMovable(notificationContent)
  const bottomSection = useMovable(sideBottomSection)
  const columns = addToColumns(
    isWide ? MAIN : SIDE,
    children,
    notificationContent && notification.place,
    'start',
  )
  return (
    <>
      <Container {...props}>
        {addToColumns(isWide ? SIDE : MAIN, columns, sideBottomSection && bottomSection.place, 'end')}
      </Container>
      {notification.element}
      {bottomSection.element}
    </>
  )
}

function ContainerWithSideBottomSection(props: ContainerProps & SideBottomSection) {
  return <ContainerWithAdditionalSections {...props} />
}

function ContainerWithNotification(props: ContainerProps & NotificationContent) {
  return <ContainerWithAdditionalSections {...props} />
}

Container.displayName = 'Container'
CenteredContainer.displayName = 'Container.ContainerCentered'
ContainerWithSideBottomSection.displayName = 'Container.WithBottomSection'
ContainerWithNotification.displayName = 'Container.WithNotification'
ContainerWithAdditionalSections.displayName = 'Container.WithAdditionalSections'

Container.Centered = CenteredContainer
Container.WithSideBottomSection = ContainerWithSideBottomSection
Container.WithNotification = ContainerWithNotification
Container.WithAdditionalSections = ContainerWithAdditionalSections
