import { createApi } from '@reduxjs/toolkit/query/react'
import { API_BASE_URL, TOLV_API_HOST } from '@/config/settings'
import { apiBaseQuery } from './apiBaseQuery'

const CACHE_TAGS = [
  'sites',
  'userContext',
  'account',
  'email',
  'feedback',
  'legalDocs',
  'acknowledgments',
  'geolocations',
  'notifications',
  'surveys',
  'events',
  'facilities',
  'app_version',
  'menu',
  'menus',
  'service_requests',
  'service_requests_locations',
  'content',
  'contentPage',
  'contentPageChildren',
  'guest',
  'login',
  'password',
  'accommodation-requests',
  'accomodation',
  'audits',
  'contacts',
  'journeyPlanner',
  'service_request_light',
  'service_request_light_helpdesk',
  'pushNotifications',
  'vendor',
] as const

const createTable = <Name extends string>(reducerPath: Name, baseUrl: string) =>
  createApi({
    reducerPath,
    baseQuery: apiBaseQuery({ baseUrl }),
    tagTypes: CACHE_TAGS,
    endpoints: () => ({}),
  })

/** The main API's endpoints; modules add theirs when their endpoint files load. */
export const api = createTable('api', API_BASE_URL)
export type EndpointTable = typeof api

/** The second platform's endpoints, of the same type so that a brand's configuration can name either table. */
export const tolvApi = createTable('tolvApi', TOLV_API_HOST) as unknown as EndpointTable
