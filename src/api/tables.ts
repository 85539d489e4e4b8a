import { createApi } from '@reduxjs/toolkit/query/react'
import { API_BASE_URL, TOLV_API_HOST } from '@/config/settings'
import { apiBaseQuery } from './apiBaseQuery'

const CACHE_TAGS = [
  'accommodation-requests',
  'accomodation',
  'account',
  'acknowledgments',
  'app_version',
  'audits',
  'contacts',
  'content',
  'contentPage',
  'contentPageChildren',
  'email',
  'events',
  'facilities',
  'feedback',
  'geolocations',
  'guest',
  'journeyPlanner',
  'legalDocs',
  'login',
  'menu',
  'menus',
  'notifications',
  'password',
  'pushNotifications',
  'service_request_light',
  'service_request_light_helpdesk',
  'service_requests',
  'service_requests_locations',
  'sites',
  'surveys',
  'userContext',
  'vendor',
] as const
export type CacheTag = (typeof CACHE_TAGS)[number]

const createTable = <Name extends string>(reducerPath: Name, baseUrl: string) =>
  createApi({
    reducerPath,
    baseQuery: apiBaseQuery({ baseUrl }),
    tagTypes: CACHE_TAGS,
    endpoints: () => ({}),
  })

/** The main API's endpoints. Modules inject theirs when they are first opened. */
export const api = createTable('api', API_BASE_URL)
export type EndpointTable = typeof api

/** The second platform's endpoints. It has the same type, so that a brand's configuration can name either table. */
export const tolvApi = createTable('tolvApi', TOLV_API_HOST) as unknown as EndpointTable
