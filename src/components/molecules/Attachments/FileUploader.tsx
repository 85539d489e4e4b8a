/*
 * Lets the user pick a file through a hidden input and hands it on once its size is checked. A
 * press calls `open`, which on Android shows the source modal first; `pick` then sets up the input
 * and opens the system's picker. The input's change event leads to `handleFile`, which runs
 * `checkFile` and reports either the file or an error message. All of this counts as a pending
 * file, so a form can wait for it before it submits.
 */
import { useRef, useState, type ChangeEvent, type ReactNode } from 'react'
import { UploadIcon } from '@/assets/icons/legacy/UploadIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonTask } from '@/components/atoms/Button/PressButton'
import { useLabel } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import styles from './Attachments.module.css'
import { checkFile, type SizeLimits } from './checkFile'
import { FileSourceModal, type FileSource } from './FileSourceModal'
import { addPendingFile } from './pendingFiles'
import type { FileUploaderConfig } from './types'

interface FileUploaderProps extends SizeLimits {
  /** Resolves with whether the file could be read. */
  onFileSelectSuccess: (file: File) => Promise<boolean>
  onFileSelectError: (failure: { error: string }) => void
  config?: FileUploaderConfig
  /** Replaces the default add button. */
  children?: ReactNode
}

export function FileUploader({
  onFileSelectSuccess,
  onFileSelectError,
  config,
  children,
  ...limits
}: FileUploaderProps) {
  const label = useLabel()
  const input = useRef<HTMLInputElement>(null)
  const [isChoosingSource, setIsChoosingSource] = useState(false)
  const [isBusy, setIsBusy] = useState(false)

  // The same input serves both sources, so each call sets or clears both attributes. Otherwise
  // choosing a file after a photo would still ask for the camera.
  const pick = (source: FileSource) => {
    if (!input.current) return
    input.current.accept = source === 'photo' ? 'image/*' : ''
    if (source === 'photo') input.current.setAttribute('capture', 'camera')
    else input.current.removeAttribute('capture')
    input.current.click()
  }

  const open = () => {
    // The default button shows its loading state, but custom children only receive `open`, so the
    // check is needed here.
    if (isBusy) return
    // All other systems offer the choice between camera and files themselves.
    if (bridge.platform() === 'android') setIsChoosingSource(true)
    else pick('file')
  }

  const handleFile = async ({ target }: ChangeEvent<HTMLInputElement>) => {
    // Has to be read before the value is reset, which also empties `files`.
    const chosen = target.files?.[0]
    // Otherwise choosing the same file again would not fire an event.
    target.value = ''
    if (!chosen) return
    setIsBusy(true)
    // The result tells waiting forms whether the file was attached. With false, for a refused or
    // unreadable file, they don't go on.
    await addPendingFile(async () => {
      const result = await checkFile(chosen, limits, label)
      if ('file' in result) return onFileSelectSuccess(result.file)
      onFileSelectError(result)
      return false
    })
    setIsBusy(false)
    // The source modal stays open until the file has been dealt with, not just until the picker
    // closes.
    setIsChoosingSource(false)
  }

  return (
    <>
      <input ref={input} type="file" hidden onChange={handleFile} data-testid="file-input" />
      {children ? (
        <ButtonTask value={{ onClick: open }}>{children}</ButtonTask>
      ) : (
        <Button
          look={ButtonLook.TERTIARY}
          suffix={config?.addButonIcon ?? UploadIcon}
          loading={isBusy}
          onClick={open}
          className={styles.add}
          data-testid="add-attachment-button"
        >
          {config?.addButtonLabel ?? label('Add attachment')}
        </Button>
      )}
      <FileSourceModal
        isOpen={isChoosingSource}
        onDismiss={() => setIsChoosingSource(false)}
        onChoose={pick}
      />
    </>
  )
}
