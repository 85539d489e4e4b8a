/*
 * Details page of one site, found by the id in the path among the loaded sites. QueryPage deals
 * with the query and calls renderSite with the sites, which leads to one of three results: an
 * error page for an unknown id, a redirect for a site this user may not see, or the details. From
 * the details the user can choose the site, and SitePlace adds the map and address.
 */
import { Navigate, useLocation, useNavigate } from 'react-router'
import { FacilitiesIllustration } from '@/assets/illustrations/FacilitiesIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { CONTENT_HEADING, ContentTitle } from '@/components/molecules/ContentTitle/ContentTitle'
import { MarkdownContent } from '@/components/molecules/MarkdownContent/MarkdownContent'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { ERROR_CODES } from '@/config/constants'
import { useImage } from '@/helpers/hooks/useImage'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useGetSitesQuery } from '../../api/sitesApi'
import { pagePaths } from '../../config'
import { isVisibleSite } from '../../helpers/isVisibleSite'
import { useSiteChoice } from '../../hooks/useSiteChoice'
import { useSiteTranslation } from '../../hooks/useSiteTranslation'
import type { Site } from '../../types/sitesState'
import { SitePlace } from './SitePlace'

/**
 * A component of its own, so its hooks run just when no site matches. The way back replaces the
 * history entry, which keeps the browser's back button from returning to the unknown id.
 */
function UnknownSite() {
  const label = useSiteTranslation('SitesList')
  const navigate = useNavigate()
  const backToList = {
    label: label('Ref: Page title'),
    action: () => navigate(pagePaths.Module, { replace: true }),
  }
  return <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} actions={[backToList]} />
}

function Details({ site }: { site: Site }) {
  const label = useSiteTranslation('SiteDetails')
  const { currentLanguageCode } = useLanguage()
  const { chooseSite, isSwitching } = useSiteChoice({ replace: true })
  // Without a picture the header gets an illustration; imageNode and imageSrc are thus not both
  // set.
  const picture = useImage(site.images?.[0])
  const information = site.additionalInfo?.markdown
  // The heading carries the id that headingId refers to below, so both have to use
  // CONTENT_HEADING.
  const name = (
    <ContentTitle
      title={
        <Title id={CONTENT_HEADING} tag={TitleTag.H1} size={TitleSize.HEADLINES}>
          {site.name}
        </Title>
      }
    />
  )
  // The button shows loading while the switch to the chosen site runs. A missing or empty
  // description gives way to a short apology, so the card is not left blank.
  return (
    <ContentDetailsPage.WithSideBottomSection
      title={label('Ref: Page title')}
      headingId={CONTENT_HEADING}
      header={{
        imageNode: picture === undefined ? <FacilitiesIllustration /> : undefined,
        imageSrc: picture,
        imageAlt: site.name,
      }}
      heading={name}
      sideBottomSection={<SitePlace site={site} />}
      actions={
        <Button loading={isSwitching} onClick={() => chooseSite(site)}>
          {label('Select site')}
        </Button>
      }
    >
      <Card>
        {information ? (
          <MarkdownContent language={currentLanguageCode}>{information}</MarkdownContent>
        ) : (
          <em>{label('Ref: Sorry, no description yet')}</em>
        )}
      </Card>
    </ContentDetailsPage.WithSideBottomSection>
  )
}

/**
 * All hooks sit at this level because renderSite is a plain function called by QueryPage, not a
 * component.
 */
export default function SiteDetails() {
  const label = useSiteTranslation('SiteDetails')
  const location = useLocation()
  const { id } = usePathParams<'id'>()
  const { isSSOUser } = useLoginStatus()

  // Existence is checked before visibility, since isVisibleSite needs a site. The result also
  // depends on whether the user logged in through SSO, so one link can work for one user and
  // redirect another.
  function renderSite(sites: Site[]) {
    const site = sites.find(candidate => candidate.id === id)
    if (!site) return <UnknownSite />
    if (isVisibleSite(site, isSSOUser)) return <Details site={site} />
    // Travels as router state to the error page: where the user came from and the text to show.
    const state = { from: location, errorBody: label('Ref: Unavailable site') }
    // Replacing the entry matters: with a push, going back would land here and redirect forward
    // again.
    return <Navigate to={corePaths.GenericErrorPage} replace state={state} />
  }
  // The back button leads to the module's start page and not to the previous history entry, which
  // also works for a user who opened the link directly.
  return (
    <QueryPage
      query={useGetSitesQuery({})}
      title={label('Ref: Page title')}
      backButtonCustomPath={pagePaths.Module}
    >
      {renderSite}
    </QueryPage>
  )
}
