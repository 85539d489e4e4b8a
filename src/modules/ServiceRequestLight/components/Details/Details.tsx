/*
 * Shows one existing request, picked by the id in the page's path. Details hands its query to
 * QueryPage, whose child function receives the request and renders RequestPage; useFacts then
 * turns that request into the rows of the card.
 */
import { ServiceRequestIllustration } from '@/assets/illustrations/ServiceRequestIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { ERROR_CODES } from '@/config/constants'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { isNotFound } from '@/helpers/screenQuery'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useGetServiceRequestLightDetailQuery } from '../../api/serviceRequestLightApi'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'
import type { ServiceRequestLightItem } from '../../types/serviceRequestLight'
import styles from '../request.module.css'
import { useFacts } from './useFacts'

/**
 * Separate from Details because useFacts is a hook that needs a request: Details can't call it,
 * since its query may not have an answer yet and hooks can't be called conditionally.
 */
function RequestPage({ title, request }: { title: string; request: ServiceRequestLightItem }) {
  const facts = useFacts(request)
  return (
    <IllustratedPage title={title} illustration={<ServiceRequestIllustration />}>
      <Title tag={TitleTag.H3} size={TitleSize.HEADLINES} className={styles.heading}>
        {`${request.serviceRequestNumber} ${request.title}`}
      </Title>
      <Card>
        <List items={facts} data-testid="light-request-facts" />
      </Card>
    </IllustratedPage>
  )
}

export default function Details() {
  const title = useServiceRequestLightTranslation('Details')('Ref: ServiceRequestLightDetails')
  const { id } = usePathParams<'id'>()
  const query = useGetServiceRequestLightDetailQuery({ id })
  // The error page is passed in only if isNotFound recognises the state of the query; otherwise
  // the prop is falsy.
  return (
    <QueryPage
      query={query}
      title={title}
      notFound={isNotFound(query) && <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} />}
    >
      {request => <RequestPage title={title} request={request} />}
    </QueryPage>
  )
}
