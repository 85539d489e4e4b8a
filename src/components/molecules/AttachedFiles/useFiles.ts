import { useEffect, useState } from 'react'
import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { convertAttachmentsToFiles, type StoredAttachment } from '@/helpers/images/convertAttachmentsToFiles'
import { logError } from '@/telemetry/logError'

/** One that can't be had leaves the others their place. */
async function toFiles(attachment: StoredAttachment) {
  try {
    return (await convertAttachmentsToFiles([attachment])) ?? []
  } catch (error) {
    logError('An attachment can’t be shown', error)
    return []
  }
}

interface Converted {
  attachments: StoredAttachment[]
  files: FileAttachment[]
}

/** The files behind the attachments; undefined while they are on their way. */
export function useFiles(attachments: StoredAttachment[]) {
  const [converted, setConverted] = useState<Converted>()

  useEffect(() => {
    let isCurrent = true
    void Promise.all(attachments.map(toFiles)).then(files => {
      if (isCurrent) setConverted({ attachments, files: files.flat().filter(file => file !== undefined) })
    })
    return () => {
      isCurrent = false
    }
  }, [attachments])

  return converted?.attachments === attachments ? converted?.files : undefined
}
