/*
 * Reads and creates service requests and validates location codes, through the API of the brand. A
 * new request is held locally and put into the cached lists before the call is made; success saves
 * it with its correlation id, and failure takes it out of both places. Each fetched list passes
 * through mergeServiceRequests before it is cached.
 */
import { changeCachedAnswers, changeCachedItems } from '@/api/changeCachedItems'
import type { ErrorPageOption } from '@/api/errorPageOption'
import { requirePresent } from '@/api/requirePresent'
import { readRecord } from '@/helpers/readRecord'
import { getUserContext } from '@/modules/Core/actions/userContext'
import {
  getLocalServiceRequest,
  holdLocalServiceRequest,
  removeLocalServiceRequest,
  saveLocalServiceRequest,
} from '@/services/localServiceRequests'
import type { AppDispatch } from '@/store/types'
import { createLocalServiceRequest } from '../helpers/localServiceRequest'
import { mergeServiceRequests } from '../helpers/mergeServiceRequests'
import { mockResponse } from '../mocks/mockResponse'
import type {
  CreateServiceRequestArguments,
  LocalServiceRequest,
  ServiceRequestDetails,
  ServiceRequestItem,
} from '../types/serviceRequest'
import { getApiEndpoints } from './endpoints'
import { readRequestDetails, type ReceivedRequest, readRequests } from './readRequest'
import { toCreatePayload } from './toCreatePayload'

/**
 * Evaluated once, on import, so the brand has to be settled by then.
 */
const endpoints = getApiEndpoints()

interface QrCodeArguments extends ErrorPageOption {
  siteId: string
  locationId: string
  /** Empty while the user has no site. */
  currentSiteId: string
}

/**
 * Here qrInfoValid can only be true, because a code that is not valid ends as an error and not as
 * data.
 */
interface QrValidationResult {
  isSiteChanged: boolean
  qrInfoValid: true
}

export const serviceRequestApi = endpoints.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getServiceRequests: build.query<ServiceRequestItem[], ErrorPageOption>({
      query: ({ useErrorBoundary }) => ({
        url: endpoints.getServiceRequests,
        method: 'GET',
        opts: { useErrorBoundary },
        mockData: mockResponse.getAllServiceRequests,
      }),
      transformResponse: (answer: { serviceRequests?: ReceivedRequest[] | null } | null) =>
        mergeServiceRequests(readRequests(requirePresent(answer).serviceRequests)),
      providesTags: ['service_requests'],
    }),

    getServiceRequest: build.query<ServiceRequestDetails, { id: string; emailId: string }>({
      // One brand reads the id from the path and the other has no id there, so the parameters are
      // sent whole in both cases.
      query: params => ({
        url: endpoints.getServiceRequest(params.id),
        method: 'GET',
        params,
        mockData: mockResponse.getOneServiceRequest,
      }),
      transformResponse: (answer: { serviceRequest?: ReceivedRequest | null } | null, _meta, { id }) =>
        readRequestDetails(readRecord(answer?.serviceRequest, id)),
      // Tagged with its id, so that one request can be refreshed alone; invalidating the bare type
      // reaches it as well.
      providesTags: (_request, _error, { id }) => [{ type: 'service_requests', id }],
    }),

    /** Lists the request at once, and removes it again if the call fails. */
    createServiceRequest: build.mutation<{ correlationId?: string } | null, CreateServiceRequestArguments>({
      // A queryFn, because work has to be done on both sides of the call: hold and list the
      // request, send it, then keep or remove it.
      async queryFn(request, api, _options, baseQuery) {
        const dispatch = api.dispatch as AppDispatch
        const local = createLocalServiceRequest(request)
        holdLocalServiceRequest(local)
        // The void drops the new length that unshift returns, since a change may return only a
        // list or nothing.
        dispatch(changeLists(list => void list.unshift(local)))
        const { data, error } = await baseQuery({
          url: endpoints.create,
          method: 'POST',
          data: toCreatePayload(request),
          opts: { useErrorBoundary: 'reportOnly' },
        })
        if (error) {
          removeLocalServiceRequest(local.id)
          // Filters out this one entry instead of restoring an earlier list, so that whatever else
          // changed during the call stays.
          dispatch(changeLists(list => list.filter(({ id }) => id !== local.id)))
          return { error }
        }
        const answer = data as { correlationId?: string } | null
        keepAccepted(local, answer?.correlationId)
        return { data: answer }
      },
    }),

    /** Validates a location's code. For a valid one, the server also switches the user to the code's site. */
    validateQrCode: build.query<QrValidationResult, QrCodeArguments>({
      // Splits off useErrorBoundary so that it is not sent as a query parameter. With
      // keepUnusedDataFor at 0 the result is dropped as soon as nobody uses it, so a later scan of
      // the same code asks the server again.
      async queryFn({ useErrorBoundary, ...params }, { dispatch }, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: endpoints.validateQrCode,
          method: 'GET',
          params,
          opts: { useErrorBoundary },
          mockData: mockResponse.checkQrInfo,
        })
        if (error) return { error }
        const site = (data as { site?: { id: string } } | null)?.site
        // An answer without a site counts as not found, and reaches the caller in the same way as
        // a failed call.
        if (!site) return { error: { status: 404 } }
        // Awaited, so that the user context has been requested anew for the switched site before
        // the caller gets the result.
        await (dispatch as AppDispatch)(getUserContext())
        // This is the site from before the call, so the new context cannot affect the comparison.
        // Going from site A to a code of site B gives true; a code of site A, or having had no
        // site, gives false.
        const { currentSiteId } = params
        return {
          data: { isSiteChanged: currentSiteId !== '' && currentSiteId !== site.id, qrInfoValid: true },
        }
      },
      keepUnusedDataFor: 0,
    }),
  }),
})

/**
 * Stands after the API because it refers to it; the endpoint above uses it only when a request is
 * created.
 */
const changeLists = (change: (list: ServiceRequestItem[]) => ServiceRequestItem[] | void) =>
  changeCachedAnswers(serviceRequestApi, 'getServiceRequests', change)

/** Changes a request's details in every cached answer. */
export const changeRequest = changeCachedItems(serviceRequestApi, { getServiceRequest: request => [request] })

/** Does nothing if the local request is gone: the server lists it, or the user or site has changed. */
function keepAccepted(local: LocalServiceRequest, correlationId: string | null | undefined) {
  // Looked up after the call, since saving without this check would bring back an entry that was
  // removed while the call was running.
  const isHeld = getLocalServiceRequest().some(({ id }) => id === local.id)
  const accepted: LocalServiceRequest = { ...local, correlationId: correlationId ?? '' }
  if (isHeld) saveLocalServiceRequest(accepted)
}

export const {
  useGetServiceRequestsQuery,
  useGetServiceRequestQuery,
  useCreateServiceRequestMutation,
  useLazyValidateQrCodeQuery,
} = serviceRequestApi
