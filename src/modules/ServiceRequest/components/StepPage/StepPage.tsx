import type { ReactNode } from 'react'
import { TunnelStepper } from '@/components/molecules/Stepper/TunnelStepper'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'

interface StepPageProps {
  title: string
  withNavBar?: boolean
  children: ReactNode
  /** Stands below the progress. */
  aside?: ReactNode
  /** The step's buttons. */
  actions?: ReactNode
  /** On a wide window the buttons end the main column instead of the side column. */
  areActionsInMain?: boolean
}

/** A step of a new request: its content, beside it how far the user has come. */
export function StepPage({ title, withNavBar, children, aside, actions, areActionsInMain }: StepPageProps) {
  return (
    <SimplePage title={title} withNavBar={withNavBar}>
      <Container>
        <Column.Main>{children}</Column.Main>
        <Column.Side>
          <TunnelStepper />
          {aside}
        </Column.Side>
        {actions && <ActionsBar inMainColumn={areActionsInMain}>{actions}</ActionsBar>}
      </Container>
    </SimplePage>
  )
}
