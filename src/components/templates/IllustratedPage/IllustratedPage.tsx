import type { ReactNode } from 'react'
import { ActionsBar } from '../ActionsBar/ActionsBar'
import { Column } from '../Column/Column'
import { Container } from '../Container/Container'
import { SimplePage, type SimplePageProps } from '../SimplePage/SimplePage'

interface IllustratedPageProps extends Omit<SimplePageProps, 'actions' | 'actionsBarTopContent'> {
  /** Stands beside the content on wide windows. */
  illustration: ReactNode
  /** The page's buttons. */
  actions?: ReactNode
  /** On a wide window the buttons end the main column instead of the side column. */
  areActionsInMain?: boolean
  /** The buttons scroll with the page instead of staying in view. */
  areActionsStatic?: boolean
}

/** The template of forms and of pages about one thing: a title, the content, a picture and the page's buttons. */
export function IllustratedPage({
  illustration,
  actions,
  areActionsInMain,
  areActionsStatic = false,
  children,
  ...page
}: IllustratedPageProps) {
  const Bar = areActionsStatic ? ActionsBar.Static : ActionsBar
  return (
    <SimplePage {...page}>
      <Container>
        <Column.Main>{children}</Column.Main>
        <Column.Complementary>{illustration}</Column.Complementary>
        {actions && <Bar inMainColumn={areActionsInMain}>{actions}</Bar>}
      </Container>
    </SimplePage>
  )
}
