/*
 * Lists the surveys that are open on the active site, with a control for switching the site above
 * them. The query brings the surveys, getOpenSurveys filters and sorts them on each render, and
 * SurveyTile shows each one.
 */
import { AuditListIllustration } from '@/assets/illustrations/AuditListIllustration'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { useGetSurveysQuery } from '../../api'
import { pagePaths } from '../../config'
import { useSurveyTranslation } from '../../hooks/useSurveyTranslation'
import { getOpenSurveys } from './getOpenSurveys'
import { SurveyTile } from './SurveyTile'

export default function SurveysList() {
  const label = useSurveyTranslation('SurveysList')
  const { currentLanguageCode: languageCode } = useLanguage()
  const { contract } = useLoginStatus().user
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  // The result depends on all three arguments, so another site, contract or language needs its
  // own. Until that arrives currentData is undefined, and the empty array keeps the previous
  // site's surveys from showing.
  const query = useGetSurveysQuery({ siteId, contractId: contract?.id, languageCode })
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      listTopContent={
        <SwitchSite
          sentence={label('Ref: You are currently viewing surveys for the site {site name}.')}
          redirectTo={pagePaths.Module}
        />
      }
      query={query}
      items={getOpenSurveys(query.currentData ?? [])}
      itemRenderer={survey => <SurveyTile survey={survey} />}
      illustration={<AuditListIllustration />}
    />
  )
}
