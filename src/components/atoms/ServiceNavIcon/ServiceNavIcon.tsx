import { lazyPart } from '@/helpers/lazyPart'
import type { NavigationService } from '@/helpers/serviceNavigation'
import { serviceTypes } from '@/modules/config/serviceTypes'
import styles from './ServiceNavIcon.module.css'

const NoIcon = () => <span className={styles.CustomServiceIcon} />
const SiteIcon = lazyPart(() => import('./SiteIcon'), { Waiting: NoIcon, Failed: NoIcon })

interface ServiceNavIconProps {
  service: NavigationService
  /** The site's custom icons by the name of the menu entry: SVG markup, or the URL of an image. */
  customIcons: ReadonlyMap<string, string | undefined>
}

/** The icon of a service's menu entry, in the colour of the surrounding text. */
export function ServiceNavIcon({ service, customIcons }: ServiceNavIconProps) {
  const { name } = service.navigation
  const custom = customIcons.get(name)
  if (!custom) return serviceTypes[service.name]?.icon
  if (custom.includes('data:image'))
    return <img src={custom} alt={name} className={styles.CustomServiceIcon} />
  return <SiteIcon markup={custom} />
}

/** Preloads the component for custom icons while the icons themselves are still loading. */
ServiceNavIcon.preload = SiteIcon.preload
