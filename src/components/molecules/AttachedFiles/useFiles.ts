import { useEffect, useState } from 'react'
import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { convertAttachmentsToFiles, type StoredAttachment } from '@/helpers/images/convertAttachmentsToFiles'
import { logError } from '@/telemetry/logError'

/** An attachment that can't be converted is left out; the others still show. */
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

/** The files of stored attachments; undefined while they are loading. */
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
