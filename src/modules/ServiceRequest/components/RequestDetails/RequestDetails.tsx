/*
 * Shows one service request: its title, status and facts at the side, its conversation or timeline
 * in the main column, and at most one action. Details picks the data source by the kind of
 * request. A local one is rendered directly from what the query holds, while others go through
 * RequestQueryPage, which hands the request to the same RequestPage. The configuration decides
 * which sections appear.
 */
import { useNavigate } from 'react-router'
import { Button } from '@/components/atoms/Button/Button'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { Conversation } from '@/components/molecules/Conversation/Conversation'
import { List } from '@/components/molecules/List/List'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { decodeCharacterReferences } from '@/helpers/decodeCharacterReferences'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { getDetailsSectionsConfiguration, pagePaths } from '../../config'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useServiceRequest } from '../../hooks/useServiceRequest'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestDetails } from '../../types/serviceRequest'
import { RequestQueryPage } from '../RequestQueryPage/RequestQueryPage'
import { RequestStatus } from '../Status/RequestStatus'
import { getRequestAction } from './getRequestAction'
import styles from './RequestDetails.module.css'
import { RequestTimeline } from './RequestTimeline'
import { useFacts } from './useFacts'

/**
 * Read once when the module loads, so these flags are the same for every request.
 */
const sections = getDetailsSectionsConfiguration()

interface RequestPageProps {
  id: string
  /**
   * Can be undefined for a local request, so the page has to render without it: the title is then
   * empty, and the timeline and the action are left out.
   */
  request: ServiceRequestDetails | undefined
  backPath: string
}

/**
 * Rendered by both branches of Details, so a change here affects local and server requests alike.
 */
function RequestPage({ id, request, backPath }: RequestPageProps) {
  const label = useServiceRequestTranslation('Details')
  const navigate = useNavigate()
  const facts = useFacts(request)

  // The title is decoded once for both the page's title bar and the heading, since React would
  // print character references as they are.
  const title = decodeCharacterReferences(request?.displayTitle ?? '')
  // Undefined if there is no request or if its status allows no action; the bar with the button is
  // then not rendered.
  const action = request && getRequestAction(request)
  // The keys must match the values that getRequestAction returns, as the result is used as an
  // index. All three elements are created, but only the chosen one is rendered. The button for
  // sent feedback is disabled, so it merely informs.
  const buttons = {
    feedbackSent: <Button disabled>{label('Feedback was submitted')}</Button>,
    feedback: <Button onClick={() => navigate(getRequestPath('Feedback', id))}>{label('Feedback')}</Button>,
    updateUs: <Button onClick={() => navigate(getRequestPath('Comment', id))}>{label('Update us')}</Button>,
  }
  // Messages without a description are removed before they reach the conversation, so a request
  // with nothing but such messages passes an empty list, the same as one without messages.
  return (
    <SimplePage title={title} backButtonCustomPath={backPath}>
      <Container>
        <Column.Side>
          <header className={styles.header}>
            <Title tag={TitleTag.H2}>{title}</Title>
            <RequestStatus currentStatus={request?.currentStatus} label={label} />
          </header>
          <Card>
            <List items={facts} data-testid="service-request-facts" />
          </Card>
        </Column.Side>
        <Column.Main>
          {sections.conversation && (
            <>
              <Title tag={TitleTag.H2}>{label('Ref: conversation')}</Title>
              <Conversation
                messages={request?.messages?.filter(({ description }) => description) ?? []}
                placeholder={label('There are no updates for this request')}
              />
            </>
          )}
          {sections.timeline && request && (
            <>
              <Title tag={TitleTag.H2}>{label('Ref: timeline')}</Title>
              <RequestTimeline request={request} />
            </>
          )}
        </Column.Main>
        {action && <ActionsBar inMainColumn>{buttons[action]}</ActionsBar>}
      </Container>
    </SimplePage>
  )
}

export default function Details() {
  const { id } = usePathParams<'id'>()
  // The mere presence of the parameter counts, even without a value. It sends the back button to
  // the home page instead of the module's overview.
  const backPath = useQueryParams().has('fromWidget') ? '/home' : pagePaths.Module
  // The result also tells whether the request is local, which has to be settled before the loading
  // and error handling of RequestQueryPage comes into play.
  const query = useServiceRequest(id)
  // A local request can't be loaded from the server, so the page shows what the device knows.
  if (query.isLocal) return <RequestPage id={id} request={query.currentData} backPath={backPath} />
  return (
    <RequestQueryPage query={query} backButtonCustomPath={backPath}>
      {request => <RequestPage id={id} request={request} backPath={backPath} />}
    </RequestQueryPage>
  )
}
