/*
 * Wraps the general query page for a single service request and supplies its not-found content: an
 * error page as soon as the query reports `isGone`, otherwise false.
 */
import type { ComponentProps } from 'react'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { ERROR_CODES } from '@/config/constants'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import type { useServiceRequest } from '../../hooks/useServiceRequest'
import type { ServiceRequestDetails } from '../../types/serviceRequest'

/**
 * `notFound` is left out because the component sets it itself, after spreading the other props.
 */
interface RequestQueryPageProps extends Omit<
  ComponentProps<typeof QueryPage<ServiceRequestDetails>>,
  'notFound'
> {
  query: ReturnType<typeof useServiceRequest>
}

export const RequestQueryPage = (props: RequestQueryPageProps) => (
  <QueryPage
    {...props}
    notFound={props.query.isGone && <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} />}
  />
)
