import type { BaseQueryFn } from '@reduxjs/toolkit/query'
import { API_BASE_URL } from '@/config/settings'
import type { ApiBaseQueryArgs, ApiError } from './types'

export const apiBaseQuery =
  ({ baseUrl = API_BASE_URL } = {}): BaseQueryFn<ApiBaseQueryArgs, unknown, ApiError> =>
  async ({ url }) => ({ error: { data: baseUrl + url } })
