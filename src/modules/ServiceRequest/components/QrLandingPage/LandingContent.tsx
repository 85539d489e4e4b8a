/*
 * Welcomes the user who scanned a code and offers to create a request there, to share feedback, or
 * to go to the home page. The creation button either opens the form directly or goes through the
 * login, leaving behind what is needed to come back to this place. ScannedCode renders this page
 * both for signed-out users, whose code hasn't been validated, and for signed-in users with a
 * valid code.
 */
import { generatePath, useNavigate } from 'react-router'
import { CreateRequestIllustration } from '@/assets/illustrations/CreateRequestIllustration'
import { DeviceWomanIllustration } from '@/assets/illustrations/DeviceWomanIllustration'
import { ReceptionIllustration } from '@/assets/illustrations/ReceptionIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ActionCard } from '@/components/molecules/ActionCard/ActionCard'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { PAGE_HEADING } from '@/components/templates/TitleBar/TitleBarNavigation'
import { EMOJIS, LOCAL_STORAGE_KEYS } from '@/config/constants'
import { useDynamicTabName } from '@/helpers/hooks/useDynamicTabName'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { openUrl } from '@/helpers/misc/urls'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { pagePaths } from '../../config'
import { useServiceRequestSetupOption } from '../../hooks/useServiceRequestSetupOption'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { SiteChangedNotice } from '../SiteChangedNotice/SiteChangedNotice'
import styles from './LandingContent.module.css'
import type { ScannedPlace } from './useCodeCheck'

interface LandingContentProps {
  /**
   * Its two ids fill the path parameters of both the form and this page.
   */
  place: ScannedPlace
  /**
   * Without a link there is no feedback card. QrLandingPage passes only links that readSurveyLink
   * has accepted.
   */
  surveyLink?: string
  /**
   * Left out for signed-out users, as the answer comes with the validation, which needs a login.
   */
  isSiteChanged?: boolean
}

/** Opens the form for a request at this location. Signed-out users log in first, and then return here. */
function useRequestCreation(place: ScannedPlace) {
  const navigate = useNavigate()
  const { isLoggedIn } = useLoginStatus()
  return () => {
    // The form's URL gets no isSiteChanged parameter here, since the notice has already been shown
    // on this page.
    if (isLoggedIn) return navigate(generatePath(pagePaths.QrCreate, { ...place }))
    const pathname = generatePath(pagePaths.QrLandingPage, { ...place })
    // The stored path has no query, unlike the one in the navigation state below.
    // ContinueToRequest removes the entry once the user is back.
    localStorage.setItem(LOCAL_STORAGE_KEYS.RETURN_URL, pathname)
    // The login takes the place of this page in the browser's history. The redirected parameter is
    // what makes ScannedCode go on to the form after the return instead of showing this page a
    // second time.
    return navigate(corePaths.Login, {
      replace: true,
      state: { from: { pathname, search: '?redirected=true' } },
    })
  }
}

/**
 * The notice about the changed site stands above the heading and appears only if the validation
 * reported a change.
 */
export function LandingContent({ place, surveyLink, isSiteChanged = false }: LandingContentProps) {
  const label = useServiceRequestTranslation('QrLandingPage')
  const navigate = useNavigate()
  const createRequest = useRequestCreation(place)
  // The setup option is phrased negatively: when it is on, the feedback card stays away even if
  // the code holds a survey link.
  const hidesFeedback = useServiceRequestSetupOption('disableShareFeedbackViaQr')
  // The text serves both as the heading and as the tab's name. String.fromCodePoint also handles
  // code points above 0xFFFF, which String.fromCharCode would cut off.
  const welcome = label('Ref: Welcome', { replace: { wave_emoji: String.fromCodePoint(EMOJIS.wave) } })
  useDynamicTabName(welcome)
  return (
    <SimplePage withTitleBar={false} withNavBar={false}>
      <Container.Centered>
        <Column.Main>
          {isSiteChanged && (
            <div className={styles.notice}>
              <SiteChangedNotice label={label} />
            </div>
          )}
          <Title id={PAGE_HEADING} tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {welcome}
          </Title>
          <ActionCard
            data-testid="create-service-request"
            text={label('Ref: Create service request text')}
            buttonText={label('Create a service request')}
            image={<CreateRequestIllustration />}
            onActionButtonClick={createRequest}
          />
          {surveyLink && !hidesFeedback && (
            <ActionCard
              data-testid="share-feedback"
              text={label('Ref: Share text')}
              buttonText={label('Ref: Share feedback')}
              image={<DeviceWomanIllustration />}
              reversedLayout
              onActionButtonClick={() => void openUrl(surveyLink)}
            />
          )}
          <Button
            look={ButtonLook.TERTIARY}
            data-testid="go-to-home-action"
            onClick={() => navigate(corePaths.Home)}
          >
            {label('Go to home')}
          </Button>
        </Column.Main>
        <Column.Complementary>
          <ReceptionIllustration />
        </Column.Complementary>
      </Container.Centered>
    </SimplePage>
  )
}
