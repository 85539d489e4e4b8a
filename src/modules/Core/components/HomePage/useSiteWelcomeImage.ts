import { useImage } from '@/helpers/hooks/useImage'
import { isAwaited } from '@/helpers/screenQuery'
import { useGetSitesQuery } from '@/modules/Sites/frontDoor'

const WELCOME_PICTURE = 1

/** The site's own welcome image: null while it loads, undefined if there is none or if it can't be had. */
export function useSiteWelcomeImage(site?: { id: string } | null) {
  const query = useGetSitesQuery({ useErrorBoundary: 'reportOnly' })
  const images = query.data?.find(({ id }) => id === site?.id)?.images
  const welcomeImage = useImage(images?.[WELCOME_PICTURE])
  return { welcomeWidgetImage: isAwaited(query) ? null : welcomeImage }
}
