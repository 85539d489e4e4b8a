/*
 * Renders a list of actions as full-width buttons, with an optional hint above each. The look
 * comes from the action or else from its position, by the same function as in `ActionsBar`, so
 * both bars style their buttons alike.
 */
import type { ComponentProps } from 'react'
import type { ButtonLook } from '@/components/atoms/Button/Button'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { Hint } from '@/components/atoms/Hint/Hint'
import { getLookByPosition } from '../ActionsBar/lookByPosition'
import styles from './BottomBar.module.css'

type ButtonProps = ComponentProps<typeof SubmitButton>

export interface ActionsBarAction extends Pick<
  ButtonProps,
  'loading' | 'disabled' | 'isMultiline' | 'isClickDisabled' | 'affix' | 'suffix'
> {
  id?: string
  label: string
  action?: ButtonProps['onClick']
  look?: ButtonLook
  /** A help text above the button. */
  hint?: string
}

/**
 * The labels serve as React keys, so they have to be unique within a bar.
 */
export function ActionButtons({ actions }: { actions: ActionsBarAction[] }) {
  return (
    <div id="ActionsBarToolbar" className={styles.toolbar}>
      {actions.map(({ label, action, hint, look, ...button }, position) => {
        // Three actions without a look become primary, secondary and tertiary. An own look doesn't
        // shift the others.
        const ownLook = look ?? getLookByPosition(position)
        return (
          <div key={label}>
            {hint && <Hint text={hint} data-testid="actions-bar-side" />}
            <SubmitButton
              {...button}
              look={ownLook}
              onClick={action}
              fullWidth
              contentCenterAlign
              data-testid={`button-action-${ownLook}`}
            >
              {label}
            </SubmitButton>
          </div>
        )
      })}
    </div>
  )
}
