import { useState } from 'react'
import { logError } from '@/telemetry/logError'
import type { AttachmentPreview } from './types'

/** The file that is open in the preview. The content of a stored file is fetched first. */
export function usePreview(getImage: ((id: string) => Promise<string>) | undefined, onFailure: () => void) {
  const [preview, setPreview] = useState<AttachmentPreview>()
  const [isLoading, setIsLoading] = useState(false)

  const openPreview = async (pressed: AttachmentPreview) => {
    if (pressed.fileData || !pressed.id || !getImage) {
      setPreview(pressed)
      return
    }
    setIsLoading(true)
    try {
      setPreview({ ...pressed, fileData: await getImage(pressed.id) })
    } catch (failure) {
      logError('The file did not arrive', failure)
      onFailure()
    }
    setIsLoading(false)
  }

  return { preview, isLoading, openPreview, closePreview: () => setPreview(undefined) }
}
