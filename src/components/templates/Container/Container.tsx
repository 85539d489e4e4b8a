import { Children, cloneElement, Fragment, type ReactElement, type ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import { useIsWideWindow } from '@/helpers/hooks/useIsWideWindow'
import styles from './Container.module.css'
import { getDisplayName } from './displayName'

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
const ACTIONS = ['ActionsBar', 'ActionsBar.Static']
const COLUMNS = [...MAIN, ...SIDE]

const isOneOf = (names: string[], child: ReactNode) => names.includes(getDisplayName(child) ?? '')

/**
 * Adds `extra` to the columns of the given names, before or after what they hold. Every column gets the same
 * shape either way, so that a turned tablet keeps what the user typed into it.
 */
function addTo(names: string[], children: ReactNode, extra: ReactNode, place: 'start' | 'end') {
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

/** Two columns, stacked on narrow windows, and at most one bar of actions, which a wide window moves into a column. */
export function Container({ children, className, 'data-testid': testId = 'container' }: ContainerProps) {
  const isWide = useIsWideWindow()
  const slots = Children.toArray(children) as Slot[]

  const stranger = slots.find(slot => !isOneOf([...COLUMNS, ...ACTIONS], slot))
  if (stranger) throw new Error(`${getDisplayName(stranger)} is not allowed as Container children`)
  if (slots.filter(slot => isOneOf(COLUMNS, slot)).length !== 2) {
    throw new Error('Container has to have 2 columns')
  }

  const movedBar = isWide && slots.find(slot => isOneOf(ACTIONS, slot))
  const target = movedBar && movedBar.props.inMainColumn ? MAIN : SIDE
  return (
    <section className={classNames(styles.container, className)} data-testid={testId}>
      {addTo(
        target,
        slots.filter(slot => slot !== movedBar),
        movedBar,
        'end',
      )}
    </section>
  )
}

function CenteredContainer({ className, ...props }: ContainerProps) {
  return <Container {...props} className={classNames(styles.centered, className)} />
}

/** The bottom section ends the page on narrow windows, the side column on wide ones. */
function ContainerWithSideBottomSection({
  sideBottomSection,
  children,
  ...props
}: ContainerProps & SideBottomSection) {
  const names = useIsWideWindow() ? SIDE : MAIN
  return <Container {...props}>{addTo(names, children, sideBottomSection, 'end')}</Container>
}

/** The notification opens the page: on narrow windows the side column, on wide ones the main column. */
function ContainerWithNotification({
  notificationContent,
  children,
  ...props
}: ContainerProps & NotificationContent) {
  const names = useIsWideWindow() ? MAIN : SIDE
  return <Container {...props}>{addTo(names, children, notificationContent, 'start')}</Container>
}

function ContainerWithAdditionalSections({
  notificationContent,
  children,
  ...props
}: ContainerProps & NotificationContent & SideBottomSection) {
  const names = useIsWideWindow() ? MAIN : SIDE
  return (
    <ContainerWithSideBottomSection {...props}>
      {addTo(names, children, notificationContent, 'start')}
    </ContainerWithSideBottomSection>
  )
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
