import { ValidationDefaultIcon } from '@/assets/icons/legacy/ValidationDefaultIcon'
import { ValidationInvalidIcon } from '@/assets/icons/legacy/ValidationInvalidIcon'
import { ValidationValidIcon } from '@/assets/icons/legacy/ValidationValidIcon'
import { classNames } from '@/helpers/classNames'
import type { Label } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import { getFailingRules, passwordRules } from './passwordRules'
import styles from './PasswordValidation.module.css'

interface PasswordValidationProps {
  value: string | undefined
  /** Whether to judge the value yet. */
  isEvaluated: boolean
  label: Label
  'data-testid'?: string
}

/** The checklist of what a password must hold. */
export function PasswordValidation({
  value,
  isEvaluated,
  label,
  'data-testid': testId,
}: PasswordValidationProps) {
  const failing = isEvaluated ? getFailingRules(value) : []

  const drawState = (name: string) => {
    const props = { width: 20, height: 20, 'data-testid': partId(testId, 'rule-icon') }
    if (!isEvaluated) return <ValidationDefaultIcon aria-hidden {...props} />
    return failing.includes(name) ? (
      <ValidationInvalidIcon role="img" aria-label={label('Wrong input icon')} {...props} />
    ) : (
      <ValidationValidIcon role="img" aria-label={label('Correct input icon')} {...props} />
    )
  }

  return (
    <div className="bodySDefault" data-testid={partId(testId, 'wrapper')}>
      <p className={classNames(failing.length > 0 && styles.failing)}>{label('Password must contain')}</p>
      <ul className={styles.rules} data-testid={partId(testId, 'rules-list')}>
        {passwordRules.map(({ name }) => (
          <li
            key={name}
            className={classNames(
              styles.rule,
              isEvaluated && (failing.includes(name) ? styles.failing : styles.met),
            )}
            data-testid={partId(testId, 'rule')}
          >
            {drawState(name)}
            <span data-testid={partId(testId, 'rule-text')}>{label(`Ref: Password validation ${name}`)}</span>
          </li>
        ))}
      </ul>
    </div>
  )
}
