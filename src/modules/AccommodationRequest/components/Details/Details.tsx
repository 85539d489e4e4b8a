/*
 * Shows one request: its facts and status on one side, the timeline of comments on the other, and
 * a button to the page for a new comment. `Details` takes the id from the path and runs the query.
 * `QueryPage` passes the loaded request to its child function, so `RequestPage` has a request from
 * its first render and needs no loading state of its own.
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
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { ERROR_CODES } from '@/config/constants'
import { formatMoment } from '@/helpers/formatMoment'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { isNotFound } from '@/helpers/screenQuery'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useGetAccommodationRequestDetailsQuery } from '../../api/accommodationRequestApi'
import { getRequestHeading } from '../../helpers/getRequestHeading'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import type { AccommodationRequestDetails } from '../../types/accommodationRequest'
import { RequestStatus } from '../RequestStatus/RequestStatus'
import styles from '../request.module.css'

/**
 * Only `id` and `referenceNumber` are certain to be set on the request. Its other fields are
 * optional, so whatever is rendered here must cope with undefined.
 */
function RequestPage({ request }: { request: AccommodationRequestDetails }) {
  const label = useAccommodationRequestTranslation('Details')
  const { currentLanguageCode } = useLanguage()
  const navigate = useNavigate()

  // All six facts are listed in this order, even if a value is undefined. A missing
  // `affectedPerson` means that the request is for the user, hence "Me"; an empty string would not
  // fall back to it. The description has `wrapLine` and a class of its own because it can hold
  // several lines: `toCreatePayload` puts a guest's email on a second one.
  const facts = [
    { id: 'site', label: label('Ref: site'), value: request.siteName },
    { id: 'phone', label: label('Ref: phoneNumber'), value: request.phoneNumber },
    {
      id: 'person',
      label: label('Ref: request raised for'),
      value: request.affectedPerson ?? label('Ref: Me'),
    },
    {
      id: 'arrival',
      label: label('Ref: arrivalDate'),
      value: formatMoment(request.arrivalDateTime, currentLanguageCode),
    },
    {
      id: 'departure',
      label: label('Ref: departureDate'),
      value: formatMoment(request.departureDateTime, currentLanguageCode),
    },
    {
      id: 'comment',
      label: label('Ref: description'),
      value: request.description,
      valueClassName: styles.comment,
      wrapLine: true,
    },
  ]
  // A request without comments may have none at all instead of an empty list, so `Conversation`
  // gets `[]` and the placeholder to go with it. The comments are passed on in the order received,
  // the newest first.
  return (
    <SimplePage title={label('Ref: AccommodationRequestDetails')}>
      <Container>
        <Column.Side>
          <header className={styles.header}>
            <Title tag={TitleTag.H3}>{getRequestHeading(request, label, currentLanguageCode)}</Title>
            <RequestStatus status={request.status} />
          </header>
          <Card>
            <List items={facts} data-testid="accommodation-request-facts" />
          </Card>
        </Column.Side>
        <Column.Main>
          <Title tag={TitleTag.H2}>{label('Ref: Timeline')}</Title>
          <Conversation
            messages={request.comments ?? []}
            placeholder={label('Ref: No updates placeholder')}
          />
        </Column.Main>
        <ActionsBar inMainColumn>
          <Button onClick={() => navigate(getRequestPath('UpdateUs', request.id))}>
            {label('Ref: Update us')}
          </Button>
        </ActionsBar>
      </Container>
    </SimplePage>
  )
}

/**
 * `notFound` is `false` unless the query failed because the request doesn't exist, and only then
 * an error page. Other failures are left to `QueryPage`.
 */
export default function Details() {
  const label = useAccommodationRequestTranslation('Details')
  const { id } = usePathParams<'id'>()
  const query = useGetAccommodationRequestDetailsQuery({ id })
  return (
    <QueryPage
      query={query}
      title={label('Ref: AccommodationRequestDetails')}
      notFound={isNotFound(query) && <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} />}
    >
      {request => <RequestPage request={request} />}
    </QueryPage>
  )
}
