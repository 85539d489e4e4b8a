/*
 * Builds the data that the side bar renders from the store, the current location and the labels.
 * The services in the store become navigation entries, each with its icon, title, target and
 * active state. The home and site entries are fixed apart from their labels, the site's name and
 * the active state.
 */
import { useEffect, useMemo } from 'react'
import { useLocation } from 'react-router'
import { HomeIcon } from '@/assets/icons/legacy/HomeIcon'
import { ServiceNavIcon } from '@/components/atoms/ServiceNavIcon/ServiceNavIcon'
import { useIsSetupOptionEnabled } from '@/helpers/hooks/useIsSetupOptionEnabled/useIsSetupOptionEnabled'
import { useLabel } from '@/helpers/hooks/useLabel'
import { isSmallScreen } from '@/helpers/isSmallScreen'
import { useServiceIcons } from '@/helpers/hooks/useServiceIcons'
import {
  getItemLabel,
  getServiceNavLink,
  getServicesWithNav,
  isServiceActive,
  type NavigationService,
} from '@/helpers/serviceNavigation'
import { isHelpdeskUser } from '@/modules/Core/helpers/tokensHelpers'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { SERVICE } from '@/modules/config/services'
import { useAppSelector } from '@/store/hooks'
import type { SideBarModel } from './sideBarModel'

/**
 * One shared array, so that the selector returns the same reference while there are no services. A
 * new array each time would cause needless renders and recompute the memoized items.
 */
const NO_SERVICES: AvailableService[] = []

/** The content of the side bar, for the user's site and the current page. */
export function useSideBarModel(): SideBarModel {
  const label = useLabel()
  const { pathname, search } = useLocation()
  const siteName = useAppSelector(state => state.Core.context.site?.name ?? '')
  const services = useAppSelector(state => state.Core.services?.list ?? NO_SERVICES)
  const isGuestRequest = useIsSetupOptionEnabled('enableGuestRequest', SERVICE.ACCOMMODATION_REQUEST)
  const { customIcons, isLoading } = useServiceIcons(services)
  // Fetches the code of the icon component while the custom icons load, so both waits overlap. A
  // failed preload is ignored here.
  useEffect(() => {
    // On a small screen the menu is closed at first.
    if (isLoading && !isSmallScreen()) ServiceNavIcon.preload().catch(() => {})
  }, [isLoading])

  // The location is a dependency because each entry's active state is computed here, so the list
  // is rebuilt on every navigation.
  const items = useMemo(() => {
    // With the guest request option on, the accommodation request gets its own label. Other
    // services keep their usual one.
    const getTitle = (service: NavigationService) =>
      isGuestRequest && service.name === SERVICE.ACCOMMODATION_REQUEST
        ? label('Ref: Guest Accomodation Request')
        : getItemLabel(service, label)

    // The light helpdesk entry is kept for helpdesk users only.
    return getServicesWithNav(services)
      .filter(({ name }) => name !== SERVICE.SERVICE_REQUEST_LIGHT_HELPDESK || isHelpdeskUser())
      .map(service => ({
        icon: <ServiceNavIcon service={service} customIcons={customIcons} />,
        title: getTitle(service),
        linkTo: getServiceNavLink(service),
        active: isServiceActive(service, { pathname, search }),
      }))
  }, [services, customIcons, isGuestRequest, label, pathname, search])

  // Loading counts only if there are entries to wait for: with no items the result is false even
  // while icons load, and the home entry shows instead of skeletons.
  return {
    site: {
      title: label('Ref: My site'),
      name: siteName,
      linkTo: '/sites',
      active: pathname.endsWith('sites'),
    },
    homeSection: {
      icon: <HomeIcon />,
      title: label('home', { textTransform: 'capitalize' }),
      linkTo: '/home',
      active: pathname.endsWith('home'),
    },
    servicesSection: { sectionTitle: label('Ref: Services'), items },
    isLoading: isLoading && items.length > 0,
  }
}
