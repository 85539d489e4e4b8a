/*
 * Loads the survey of the invite in the URL and shows the form for changing its location. Until
 * there is a survey, placeholders or an error with a retry take the form's place.
 */
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useGetAuditSurveyQuery } from '../../api/auditsApi'
import { SurveyNotLoaded } from '../../components/AuditNotice/SurveyNotLoaded'
import { pagePaths } from '../../config'
import { useAuditsTranslation } from '../../hooks/useAuditsTranslation'
import { FieldsPlaceholder } from './FieldsPlaceholder'
import { PlaceForm } from './PlaceForm'

function PlacePage({ id }: { id: string }) {
  const label = useAuditsTranslation('AuditEditLocationForm')
  // Fetches again on opening even if the survey is cached. The cached one is shown meanwhile.
  const query = useGetAuditSurveyQuery(id, { refetchOnMountOrArgChange: true })
  const { data: survey, error, isFetching, refetch } = query
  const title = label('Ref: Change the location')
  // A survey that is already there stays usable when fetching it again fails. During a retry the
  // placeholders return.
  if (!survey && !isFetching && error)
    return <SurveyNotLoaded title={title} error={error} onRetry={refetch} />
  return (
    <SimplePage title={title} backButtonCustomPath={pagePaths.Module} withNavBar={false}>
      {survey ? <PlaceForm survey={survey} label={label} /> : <FieldsPlaceholder />}
    </SimplePage>
  )
}

export default function AuditEditLocationForm() {
  const { id } = usePathParams<'id'>()
  // The key mounts a new page for another id, as `PlaceForm` resumes kept input only when it
  // mounts.
  return <PlacePage key={id} id={id} />
}
