/*
 * Shows the password rules as a list and marks each one as open, failing or met.
 * PasswordValidation asks getFailingRules which rules fail and turns the answer into a state for
 * each PasswordRule, which looks up its icon and spoken text in RULE_STATES.
 */
import { ValidationDefaultIcon } from '@/assets/icons/legacy/ValidationDefaultIcon'
import { ValidationInvalidIcon } from '@/assets/icons/legacy/ValidationInvalidIcon'
import { ValidationValidIcon } from '@/assets/icons/legacy/ValidationValidIcon'
import { classNames } from '@/helpers/classNames'
import type { Label } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import { getFailingRules, passwordRules } from './passwordRules'
import styles from './PasswordValidation.module.css'

interface PasswordValidationProps {
  /**
   * The password field points to this id with aria-describedby, so the checklist is read as its
   * description.
   */
  id: string
  /**
   * Undefined counts as an empty password, which fails all the rules once they are evaluated.
   */
  value: string | undefined
  /** Whether to mark the rules as met or failing yet. */
  isEvaluated: boolean
  label: Label
  'data-testid'?: string
}

export function PasswordValidation({
  id,
  value,
  isEvaluated,
  label,
  'data-testid': testId,
}: PasswordValidationProps) {
  // An empty list means either "not judged yet" or "all met", so the state of each rule below must
  // check isEvaluated as well. For "abcd1234" the list is min1SpecialChar alone: the heading gets
  // the failing style, and the other three rules are met.
  const failing = isEvaluated ? getFailingRules(value) : []

  return (
    <div id={id} className="bodySDefault" data-testid={partId(testId, 'wrapper')}>
      <p className={classNames(failing.length > 0 && styles.failing)}>{label('Password must contain')}</p>
      <ul className={styles.rules} data-testid={partId(testId, 'rules-list')}>
        {passwordRules.map(({ name }) => (
          <PasswordRule
            key={name}
            state={isEvaluated ? (failing.includes(name) ? 'failing' : 'met') : 'open'}
            text={label(`Ref: Password validation ${name}`)}
            label={label}
            data-testid={partId(testId, 'rule')}
          />
        ))}
      </ul>
    </div>
  )
}

/**
 * The keys are also used as class names in the stylesheet, so a renamed key must be renamed there
 * too. The texts are label keys, read out in place of the icon, which is hidden from screen
 * readers.
 */
const RULE_STATES = {
  open: { icon: ValidationDefaultIcon, text: undefined },
  failing: { icon: ValidationInvalidIcon, text: 'Wrong input icon' },
  met: { icon: ValidationValidIcon, text: 'Correct input icon' },
}

interface PasswordRuleProps {
  state: keyof typeof RULE_STATES
  text: string
  label: Label
  'data-testid'?: string
}

function PasswordRule({ state, text, label, 'data-testid': testId }: PasswordRuleProps) {
  const { icon: Icon, text: stateText } = RULE_STATES[state]
  return (
    <li className={classNames(styles.rule, styles[state])} data-testid={testId}>
      <Icon aria-hidden width={20} height={20} data-testid={partId(testId, 'icon')} />
      {stateText && <span className="sr-only">{label(stateText)}</span>}
      <span data-testid={partId(testId, 'text')}>{text}</span>
    </li>
  )
}
