/*
 * Draws the steps of a flow as a numbered list and derives each step's state from its place
 * relative to the current one. Steps before it link back to their pages, while the current and
 * later ones are plain text, so users can't skip ahead. In the document, `TunnelStepper` feeds it
 * from the context.
 */
import { useLocation } from 'react-router'
import { RouteLink } from '@/components/atoms/Link/RouteLink'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import type { StepperStep } from './StepperContext'
import styles from './Stepper.module.css'

interface StepperProps {
  steps: StepperStep[]
  /** Shows only the numbers, in one row; the titles are for screen readers. */
  horizontalOnly?: boolean
}

/** Numbered steps. Completed ones are links; without a current step, all are completed. */
export function Stepper({ steps, horizontalOnly = false }: StepperProps) {
  const label = useLabel()
  // Sent along as `from` in the links' state, so that the page a user goes back to can tell where
  // they came from.
  const { pathname } = useLocation()
  // If several steps are marked as current, the first one counts.
  const position = steps.findIndex(step => step.current)
  // Falling back to the length puts each index below it, which makes all steps completed. In a
  // list of four with the third one current, the index is 2: steps 1 and 2 are links, 3 is active
  // and 4 is plain.
  const currentIndex = position === -1 ? steps.length : position

  return (
    <ul className={classNames(styles.stepper, !horizontalOnly && styles.responsive)}>
      {steps.map(({ path, title }, index) => {
        const isCurrent = index === currentIndex
        const isCompleted = index < currentIndex
        const content = (
          <>
            <span className="sr-only">{label('Ref: Step', { end: 'whitespace' })}</span>
            <span className={styles.counter}>{index + 1}</span>
            {title && (
              <Title size={TitleSize.BODYSDEFAULT} className={styles.title}>
                {title}
              </Title>
            )}
          </>
        )
        // Paths serve as keys, so they have to be unique within a flow.
        return (
          <li
            key={path}
            className={classNames(styles.step, isCurrent && styles.active, isCompleted && styles.completed)}
            aria-current={isCurrent ? 'step' : undefined}
            data-testid={`stepper-${index + 1}`}
          >
            {isCompleted ? (
              <RouteLink to={path} state={{ from: pathname }} className={styles.content}>
                {content}
              </RouteLink>
            ) : (
              <span className={styles.content}>{content}</span>
            )}
          </li>
        )
      })}
    </ul>
  )
}
