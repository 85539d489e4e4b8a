import type { ReactNode } from 'react'
import { TunnelStepper } from '@/components/molecules/Stepper/TunnelStepper'
import { ActionsBar } from '../ActionsBar/ActionsBar'
import { Column } from '../Column/Column'
import { Container } from '../Container/Container'
import { SimplePage, type SimplePageProps } from '../SimplePage/SimplePage'
import styles from './StepPage.module.css'

interface StepPageProps extends Pick<SimplePageProps, 'withNavBar' | 'onBackButtonClick'> {
  title: string
  /** How far the user has come; that of the tunnel around the page when absent. */
  stepper?: ReactNode
  children: ReactNode
  /** Stands below the progress. */
  aside?: ReactNode
  /** The step's buttons. */
  actions?: ReactNode
  /** On a wide window the buttons end the main column instead of the side column. */
  areActionsInMain?: boolean
}

/** A step on the way to a new request or the like: its content, beside it how far the user has come. */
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
