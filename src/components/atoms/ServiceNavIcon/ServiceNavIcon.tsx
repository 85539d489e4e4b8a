import { lazyPart } from '@/helpers/lazyScreen'
import type { NavigationService } from '@/helpers/serviceNavigation'
import { serviceTypes } from '@/modules/config/serviceTypes'
import styles from './ServiceNavIcon.module.css'

const NoIcon = () => <span className={styles.CustomServiceIcon} />
const SiteIcon = lazyPart(() => import('./SiteIcon'), { Waiting: NoIcon, Failed: NoIcon })

interface ServiceNavIconProps {
  service: NavigationService
  /** The site's own icons by the name of the menu entry: SVG markup, or the address of a picture. */
  customIcons: ReadonlyMap<string, string | undefined>
}

/** The icon of a service's menu entry, drawn in the colour of the text around it. */
export function ServiceNavIcon({ service, customIcons }: ServiceNavIconProps) {
  const { name } = service.navigation
  const custom = customIcons.get(name)
  if (!custom) return serviceTypes[service.name]?.icon
  if (custom.includes('data:image'))
    return <img src={custom} alt={name} className={styles.CustomServiceIcon} />
  return <SiteIcon markup={custom} />
}

/** Fetches what draws a site's own icons, while they are on their way. */
ServiceNavIcon.preload = SiteIcon.preload
