/*
 * Shows the help under the login fields: the link for a forgotten password at the password step,
 * the note on required fields, and advice on connection issues where it applies. The phone app
 * hides that advice behind a button with a dialog, while the web prints it as a paragraph.
 */
import { useState } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import { Modal } from '@/components/molecules/Modal/Modal'
import { bridge } from '@/native'
import { getForgottenUrl } from '../../helpers/login.helper'
import { isKestraAndPelio } from '../../helpers/brands'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import styles from './LoginPage.module.css'

/**
 * Keeps the open state of the dialog here, so that opening it does not render the login form
 * again.
 */
function ConnectionIssue() {
  const label = useCoreTranslation('LoginPage')
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <button type="button" className={styles.textButton} onClick={() => setIsOpen(true)}>
        {label('Ref: Connection issue?')}
      </button>
      <Modal
        id="connection_issue_modal"
        isOpen={isOpen}
        title={label('Ref: Connection issue?')}
        onDismiss={() => setIsOpen(false)}
      >
        {label('Ref: Connection issue message')}
      </Modal>
    </>
  )
}

export function LoginHelp({ isPasswordStep }: { isPasswordStep: boolean }) {
  const label = useCoreTranslation('LoginPage')
  const hasHelp = isKestraAndPelio()
  // Exactly one form of the advice appears when `hasHelp` is true, and neither when it is false.
  // At the password step in the phone app, link and button share a line, and the dot between them
  // needs both.
  const hasDialog = hasHelp && bridge.isNative()
  return (
    <div className={styles.help}>
      {(isPasswordStep || hasDialog) && (
        <p className="inlineContainer">
          {isPasswordStep && <Link to={getForgottenUrl()}>{label('Ref: Forgot password?')}</Link>}
          {isPasswordStep && hasDialog && <span aria-hidden>•</span>}
          {hasDialog && <ConnectionIssue />}
        </p>
      )}
      <p>{label('Required fields info')}</p>
      {hasHelp && !hasDialog && <p>{label('Ref: Connection issue message')}</p>}
    </div>
  )
}
