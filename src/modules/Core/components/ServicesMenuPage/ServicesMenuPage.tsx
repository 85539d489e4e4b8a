/*
 * Lists the services that have a navigation entry as tiles, each leading to its service. The
 * services come from the store, and the query parameter decides where the list begins. Without any
 * service the user is redirected to the home page.
 */
import { Navigate } from 'react-router'
import { ArrowRight24Icon } from '@/assets/icons/line/ArrowRight24Icon'
import { ServicesMenuIllustration } from '@/assets/illustrations/ServicesMenuIllustration'
import { ServiceNavIcon } from '@/components/atoms/ServiceNavIcon/ServiceNavIcon'
import { Tile } from '@/components/molecules/Tile/Tile'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { useServiceIcons } from '@/helpers/hooks/useServiceIcons'
import { getItemLabel, getServiceNavLink, getServicesWithNav } from '@/helpers/serviceNavigation'
import { useAppSelector } from '@/store/hooks'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import styles from './ServicesMenuPage.module.css'

/** The query parameter "start" is the number of services to skip. */
export default function ServicesMenuPage() {
  const label = useCoreTranslation('ServicesMenuPage')
  const services = useAppSelector(state => state.Core.services.list)
  // A missing or unreadable value parses to NaN, which becomes 0, so the whole list is shown. "2"
  // skips two entries, and "3x" skips three, as parseInt stops at the first character that is no
  // digit.
  const start = Number.parseInt(useQueryParams().get('start') ?? '', 10) || 0
  const { customIcons } = useServiceIcons(services)
  // Tests the full list, not the shortened one: a start beyond the end gives an empty page, not a
  // redirect. It comes after the hooks, which have to run on each render.
  if (services.length === 0) return <Navigate to={pagePaths.Home} replace />

  // Filtered before slicing, so start counts only services with navigation. The id joins both
  // names, which keeps entries apart that share one of them.
  const items = getServicesWithNav(services)
    .slice(start)
    .map(service => ({ id: `${service.name}/${service.navigation.name}`, service }))
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      items={items}
      illustration={<ServicesMenuIllustration />}
      itemRenderer={({ service }) => {
        // Used for the tile and its arrow action, so both lead to the same place.
        const address = getServiceNavLink(service)
        return (
          <Tile
            className={styles.service}
            title={getItemLabel(service, label)}
            to={address}
            image={
              <span className={styles.icon}>
                <ServiceNavIcon service={service} customIcons={customIcons} />
              </span>
            }
            actions={[{ name: label('navigate'), icon: <ArrowRight24Icon />, to: address }]}
          />
        )
      }}
    />
  )
}
