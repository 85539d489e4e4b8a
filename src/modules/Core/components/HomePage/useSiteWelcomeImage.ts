import { useEffect, useState } from 'react'
import { getImageSrcFromId } from '@/helpers/images/images.helper'
import { useGetSitesQuery } from '@/modules/Sites/api/sitesApi'

const WELCOME_PICTURE = 1

/** The site's own welcome picture, when it has one that can be loaded. */
export function useSiteWelcomeImage(site?: { id: string } | null) {
  const { data: sites } = useGetSitesQuery({})
  const imageId = sites?.find(({ id }) => id === site?.id)?.images?.[WELCOME_PICTURE]
  const [image, setImage] = useState<{ id: string; src: string }>()

  useEffect(() => {
    if (!imageId) return
    getImageSrcFromId(imageId)
      .then(src => setImage({ id: imageId, src }))
      .catch(() => undefined)
  }, [imageId])

  return { welcomeWidgetImage: image && image.id === imageId ? image.src : undefined }
}
