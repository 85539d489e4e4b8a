import { useImage } from '@/helpers/hooks/useImage'
import { useGetSitesQuery } from '@/modules/Sites/frontDoor'

const WELCOME_PICTURE = 1

/** The site's own welcome image, if it has one and it can be loaded. */
export function useSiteWelcomeImage(site?: { id: string } | null) {
  const { data: sites } = useGetSitesQuery({ useErrorBoundary: 'reportOnly' })
  const images = sites?.find(({ id }) => id === site?.id)?.images
  return { welcomeWidgetImage: useImage(images?.[WELCOME_PICTURE]) }
}
