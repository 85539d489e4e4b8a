/*
 * Lists the site's surveys as tiles that lead to the survey pages. Each link from the setup is
 * filled with the site's particulars first, because the title is then read out of the finished
 * link. When a tile is rendered, the link passes through `getSurveyUrl`, which gets the user and
 * the site only if the link belongs to the survey platform. Until the site is known, a loading
 * page stands in for the list.
 */
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { FeedbackFormIllustration } from '@/assets/illustrations/FeedbackFormIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { Tile } from '@/components/molecules/Tile/Tile'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import type { SetupOptionState } from '@/helpers/hooks/useSetupOptions'
import { getSurveyUrl } from '@/helpers/misc/urls'
import { useSite } from '@/modules/Core/hooks/useSite'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { pagePaths } from '../../config'
import { useFeedbackTranslation } from '../../hooks/useFeedbackTranslation'
import { fillLink, isSurveyPlatform, readZone } from './surveyLinks'

interface AlwaysOnSurveySettings {
  /** The surveys' links, with placeholders that `fillLink` replaces. */
  surveys: SetupOptionState[]
  surveyReceiverEmail: string
  campaignId: string
}

/**
 * Stays outside the component, so that each render passes the same object.
 */
const search = { searchableKeys: ['title'] }

/** Permanent surveys of an outside vendor, one for each area of the workplace. */
export default function AlwaysOnSurveys(settings: AlwaysOnSurveySettings) {
  const { surveys, surveyReceiverEmail, campaignId } = settings
  const label = useFeedbackTranslation('AlwaysOnSurveys')
  const { user } = useLoginStatus()
  const site = useSite()
  // The links need the site's name, so none are built before the site is there. The return has to
  // stay below the hooks, which must run on every render.
  if (!site) return <LoadingPage />

  const particulars = { campaignId, siteName: site.name, surveyReceiverEmail }
  // A link that contains `Zones=Gym` gives the title "Gym". An option without a value gives an
  // empty link and title. The position serves as the id, which stays unique even if two surveys
  // have the same link.
  const items = surveys.map(({ value: template }, index) => {
    const url = template ? fillLink(template, particulars) : ''
    return { id: String(index), title: readZone(url), url }
  })
  const renderTile = ({ title, url }: (typeof items)[number]) => {
    // Links to other hosts get `undefined` here, so the user's data isn't handed over for them.
    const address = getSurveyUrl(url, isSurveyPlatform(url) ? { user, site } : undefined)
    return (
      <Tile
        title={label(title)}
        to={address}
        actions={[{ name: 'NavArrowRightIcon', icon: <NavArrowRightIcon aria-hidden />, to: address }]}
      />
    )
  }

  return (
    <ListPage
      title={label('Feedback')}
      hasBackLink={false}
      listTopContent={
        <>
          <SwitchSite
            sentence={label('Ref: Switch site component intro sentence')}
            redirectTo={pagePaths.Create}
          />
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {label('Ref: Share your opinion header')}
          </Title>
        </>
      }
      items={items}
      itemRenderer={renderTile}
      search={search}
      hideFilterTitle
      illustration={<FeedbackFormIllustration />}
    />
  )
}
