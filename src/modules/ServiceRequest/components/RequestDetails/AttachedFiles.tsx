/*
 * Passes a message's attachments through useFiles and shows the result read-only, with a loader in
 * its place until the hook returns files.
 */
import { Loader } from '@/components/atoms/Loader/Loader'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import type { ServiceRequestAttachment } from '../../types/serviceRequest'
import styles from './RequestDetails.module.css'
import { useFiles } from './useFiles'

/** Files to look at and to download. */
export function AttachedFiles({ attachments }: { attachments: ServiceRequestAttachment[] }) {
  const files = useFiles(attachments)
  // An empty array is truthy, so it ends the loading state as well.
  if (!files)
    return (
      <div className={styles.filesPlaceholder}>
        <Loader />
      </div>
    )
  return (
    <Attachments
      attachments={files}
      maxFilesNum={files.length}
      readOnly
      closeButtonNotVisible
      displaySize={false}
    />
  )
}
