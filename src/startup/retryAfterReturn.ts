import { QueryStatus } from '@reduxjs/toolkit/query/react'
import { api, tolvApi } from '@/api/tables'
import type { AppStore, AppThunk } from '@/store/types'

type Endpoints = Record<string, { initiate: (args: unknown, options: object) => AppThunk<unknown> }>

const AGAIN = { forceRefetch: true, subscribe: false }

/** Safari cancels the calls of a page that the user leaves, and shows it on their return as it was, failures included. */
export function retryAfterReturn({ getState, dispatch }: AppStore) {
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return
    for (const table of [api, tolvApi]) {
      const endpoints = table.endpoints as Endpoints
      for (const query of Object.values(getState()[table.reducerPath].queries))
        if (query?.status === QueryStatus.rejected)
          dispatch(endpoints[query.endpointName]!.initiate(query.originalArgs, AGAIN))
    }
  })
}
