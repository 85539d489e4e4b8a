import type { ReactNode } from 'react'
import { TunnelStepper } from '@/components/molecules/Stepper/TunnelStepper'
import { ActionsBar } from '../ActionsBar/ActionsBar'
import { Column } from '../Column/Column'
import { Container } from '../Container/Container'
import { SimplePage, type SimplePageProps } from '../SimplePage/SimplePage'
import styles from './StepPage.module.css'

interface StepPageProps extends Pick<SimplePageProps, 'withNavBar' | 'onBackButtonClick'> {
  title: string
  /** Default: the stepper of the `Tunnel` that the page belongs to. */
  stepper?: ReactNode
  children: ReactNode
  /** Shown below the stepper. */
  aside?: ReactNode
  /** The step's buttons. */
  actions?: ReactNode
  /** In wide windows, places the buttons in the main column instead of the side column. */
  areActionsInMain?: boolean
}

/** A step of a flow, such as a new request: its content, with the stepper beside it. */
export function StepPage({
  stepper = <TunnelStepper />,
  children,
  aside,
  actions,
  areActionsInMain,
  ...page
}: StepPageProps) {
  return (
    <SimplePage {...page}>
      <Container>
        <Column.Main>{children}</Column.Main>
        <Column.Side className={styles.progress}>
          {stepper}
          {aside}
        </Column.Side>
        {actions && (
          <ActionsBar inMainColumn={areActionsInMain} className={styles.actions}>
            {actions}
          </ActionsBar>
        )}
      </Container>
    </SimplePage>
  )
}
