import type { ReactNode } from 'react'
import { ActionsBar } from '../ActionsBar/ActionsBar'
import { Column } from '../Column/Column'
import { Container } from '../Container/Container'
import { SimplePage, type SimplePageProps } from '../SimplePage/SimplePage'

interface IllustratedPageProps extends Omit<SimplePageProps, 'actions' | 'actionsBarTopContent'> {
  /** Shown beside the content in wide windows. */
  illustration: ReactNode
  /** The page's buttons. */
  actions?: ReactNode
  /** In wide windows, places the buttons in the main column instead of the side column. */
  areActionsInMain?: boolean
  /** The buttons scroll with the page instead of staying visible. */
  areActionsStatic?: boolean
}

/** A page for forms and details: a title, content, an illustration and buttons. */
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
