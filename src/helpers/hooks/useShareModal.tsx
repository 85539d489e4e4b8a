/*
 * Gives the caller a function that starts sharing and a dialog that the caller has to render. In
 * the native client the function calls the phone's share sheet, and the dialog stays closed. In a
 * browser it keeps the title and public address in state and opens the dialog, whose buttons work
 * with that state.
 */
import { useState } from 'react'
import { CopyIcon } from '@/assets/icons/legacy/CopyIcon'
import { EmailIcon } from '@/assets/icons/legacy/EmailIcon'
import { ErrorfillIcon } from '@/assets/icons/legacy/ErrorfillIcon'
import { InformationIcon } from '@/assets/icons/legacy/InformationIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Modal } from '@/components/molecules/Modal/Modal'
import { getPublicAddress } from '@/helpers/misc/urls'
import { tellFailure } from '@/helpers/tellFailure'
import { bridge } from '@/native'
import { toast } from '@/telemetry/toast'
import type { Label } from './useLabel'
import { useMsTeams } from './useMsTeams'
import { useToggle } from './useToggle'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from './useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import styles from './useShareModal.module.css'

/**
 * Used for both outcomes of copying. The toast goes by itself after two seconds; clicking,
 * dragging or hovering doesn't change that.
 */
const TOAST_OPTIONS = {
  position: 'top-center',
  autoClose: 2000,
  hideProgressBar: false,
  closeOnClick: false,
  pauseOnHover: false,
  draggable: false,
  closeButton: false,
} as const

/**
 * Both parts are encoded, because a bare "&" would end the subject early: "Soup & salad" becomes
 * "Soup%20%26%20salad".
 */
const sendByEmail = ({ title, url }: { title: string; url: string }) =>
  window.location.assign(`mailto:?body=${encodeURIComponent(url)}&subject=${encodeURIComponent(title)}`)

/** Shares a page of the client: with the phone's share sheet, or in a browser by email or as a copied link. */
export function useShareModal({ label }: { label: Label }) {
  const { state: isOpen, toggleOn, toggleOff } = useToggle()
  const [shared, setShared] = useState({ title: '', url: '' })
  const { isRunningInTeams } = useMsTeams()
  const { logUserSteps } = useUserStepsInsightsLogging()

  const triggerShareModal = async (title: string, path: string) => {
    const url = getPublicAddress(path)
    if (bridge.isNative()) {
      // The return keeps the dialog closed and logs no ShareModalOpened step, also when the sheet
      // fails.
      await bridge.share({ title, url, dialogTitle: title }).catch(tellFailure('The page was not shared'))
      return
    }
    // The dialog's buttons read this state when they are pressed, so it has to be set together
    // with the opening.
    setShared({ title, url })
    toggleOn()
    logUserSteps({ event: UserSteps.ShareModalOpened })
  }

  const copyLink = async () => {
    const say = (key: string) => label(key, { textTransform: 'capitalize' })
    // The browser may refuse access to the clipboard, and the promise then rejects.
    try {
      await navigator.clipboard.writeText(shared.url)
      toast.info(say('Ref: Link was copied'), { ...TOAST_OPTIONS, icon: <InformationIcon /> })
    } catch {
      toast.error(say('Ref: unable to copy url'), { ...TOAST_OPTIONS, icon: <ErrorfillIcon /> })
    }
    // Closes the dialog whether or not the link was copied. Sending by email leaves it open.
    toggleOff()
  }

  const shareOptionsModal = (
    <Modal
      id="share_modal"
      isOpen={isOpen}
      title={label('Ref: Share', { textTransform: 'capitalize' })}
      onDismiss={toggleOff}
      contentClassName={styles.options}
      data-testid="share-modal"
    >
      <Button
        affix={EmailIcon}
        contentCenterAlign
        fullWidth
        onClick={() => sendByEmail(shared)}
        data-testid="button-share-to-email"
      >
        {label('Ref: Send by Email')}
      </Button>
      {!isRunningInTeams && (
        <Button
          look={ButtonLook.TERTIARY}
          affix={CopyIcon}
          contentCenterAlign
          fullWidth
          onClick={copyLink}
          data-testid="button-share-copy-clipboard"
        >
          {label('Ref: Copy the link')}
        </Button>
      )}
    </Modal>
  )

  return { shareOptionsModal, triggerShareModal }
}
