/*
 * Converts stored attachments to files and shows them for reading only, with a loader until the
 * conversion is done.
 */
import { Loader } from '@/components/atoms/Loader/Loader'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import type { StoredAttachment } from '@/helpers/images/convertAttachmentsToFiles'
import styles from './AttachedFiles.module.css'
import { useFiles } from './useFiles'

/** The attachments of a request or message, for viewing and download. */
export function AttachedFiles({ attachments }: { attachments: StoredAttachment[] }) {
  // An empty array means done, undefined means loading. Arrays are compared by identity, so a new
  // one with equal contents brings back the loader.
  const files = useFiles(attachments)
  if (!files)
    return (
      <div className={styles.placeholder}>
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
