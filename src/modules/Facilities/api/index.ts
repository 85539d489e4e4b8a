/*
 * Hands the query hooks of `facilitiesApi` to the components.
 */
import { facilitiesApi } from './api'

export const { useGetFacilitiesListQuery, useGetFacilityDetailsQuery } = facilitiesApi
