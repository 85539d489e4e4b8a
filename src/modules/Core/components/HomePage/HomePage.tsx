/*
 * Shows the home page: a greeting and small widgets in the side column, the normal widgets in the
 * main one. useSiteServices gives the site's services, useWidgets loads and filters the widgets
 * for them, and Widgets puts each into a WidgetBoundary. Until the first normal widget is there,
 * placeholders hold the space. Guests also get a banner that leads to the registration, and if the
 * services are missing, a retry loads the user context again.
 */
import { useEffect } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { MiniWidgetContainer } from '@/components/molecules/MiniWidget/MiniWidgetContainer'
import { MiniWidgetSpace } from '@/components/molecules/MiniWidget/MiniWidgetSpace'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { WidgetHero } from '@/components/molecules/Widget/WidgetHero'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { heroImages } from '@/config/constants'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { getAppName } from '@/helpers/misc/brand'
import type { ModuleWidget } from '@/modules/moduleFiles'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { getUserContext } from '../../actions/userContext'
import { useGetAccountUserContextQuery } from '../../api/account/userContextApi'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useSite } from '../../hooks/useSite'
import { useSiteServices } from '../../hooks/useSiteServices'
import { AwaitedWidget } from './AwaitedWidget'
import { getWelcomeData } from './getWelcomeData'
import styles from './HomePage.module.css'
import { useSiteWelcomeImage } from './useSiteWelcomeImage'
import { useWidgets } from './useWidgets'
import { WidgetBoundary } from './WidgetBoundary'

function GuestBanner() {
  const label = useCoreTranslation('HomePage')
  const navigate = useNavigate()
  const from = useLocation()
  // The whole location goes along as from, which the registration reads to bring the user back
  // here.
  const register = () => navigate(pagePaths.GuestRegistration, { state: { from } })
  return (
    <Notification
      look={NotificationLook.INFO}
      inheritStyle={styles.guest}
      title={label('Ref: You are logged in as a guest user')}
      actions={[{ children: label('Register'), onClick: register }]}
    />
  )
}

function Hero() {
  const label = useCoreTranslation('HomePage')
  const storedUser = useAppSelector(state => state.Core.user)
  // The default applies only while data is undefined, so the greeting uses the user in the store
  // until the query has an answer.
  const { data: account = storedUser } = useGetAccountUserContextQuery({})
  const { welcomeWidgetImage } = useSiteWelcomeImage(useSite())
  const { welcomeMessage, daySection } = getWelcomeData(label)
  const firstName = account.firstName ?? ''
  // An empty first name leaves out the greeting too, as the && yields ''. For the background null
  // and undefined differ: null means that the site's image is still loading and is passed on, so
  // the stock picture doesn't flash up first; undefined means that there is none, and the stock
  // picture for the app and the time of day is used.
  return (
    <WidgetHero
      message={firstName && welcomeMessage}
      username={firstName}
      background={
        welcomeWidgetImage === undefined ? heroImages[getAppName()][daySection] : welcomeWidgetImage
      }
    />
  )
}

/**
 * With the index in the key, two widgets with the id 'x' get '0 x' and '1 x'; a widget that
 * changes its place in the list is therefore mounted anew.
 */
function Widgets({ widgets }: { widgets: ModuleWidget[] }) {
  return widgets.map(({ id, component: Widget }, index) => (
    // Two modules may give a widget the same id.
    <WidgetBoundary key={`${index} ${id}`}>
      <Widget />
    </WidgetBoundary>
  ))
}

export default function HomePage() {
  const label = useCoreTranslation('HomePage')
  const site = useSite()
  const { isGuest } = useLoginStatus()
  const dispatch = useAppDispatch()
  const { services, isLoading: areServicesLoading, isMissing } = useSiteServices()
  const { widgets, miniWidgets, isLoading } = useWidgets({ services, isGuest })
  // Placeholders need both an empty list and something still loading. A site without normal
  // widgets thus ends with an empty column, not with endless placeholders, and widgets already
  // loaded stay visible during a reload.
  const areWidgetsAwaited = widgets.length === 0 && (areServicesLoading || isLoading)
  const { logUserSteps } = useUserStepsInsightsLogging()
  useEffect(() => logUserSteps({ event: UserSteps.HomePage }), [logUserSteps])

  if (!site) return <LoadingPage />
  return (
    <SimplePage title={label('Ref: Tabtitle')} hasBackLink={false}>
      <Container.WithNotification notificationContent={isGuest && <GuestBanner />}>
        <Column.Side className={styles.side}>
          <MiniWidgetContainer id="mini-widget-container">
            <Hero />
            {areWidgetsAwaited && <MiniWidgetSpace />}
            <Widgets widgets={miniWidgets} />
          </MiniWidgetContainer>
        </Column.Side>
        {/* Another element for the widgets, so that their wait for the side column starts with them. */}
        <Column.Main key={areWidgetsAwaited ? 'awaited' : 'widgets'} className={styles.main}>
          {isMissing && <DataNotLoaded onRetry={() => dispatch(getUserContext({ isRetry: true }))} />}
          {areWidgetsAwaited && <AwaitedWidget />}
          <Widgets widgets={widgets} />
        </Column.Main>
      </Container.WithNotification>
    </SimplePage>
  )
}
