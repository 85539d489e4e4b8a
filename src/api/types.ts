export interface RequestOptions {
  /** Sends the request without the bearer token and without refreshing it. */
  withoutAccessToken?: boolean
  /** Answers the request on the device while it is offline, and keeps a copy of what a GET brings. */
  offlineMode?: boolean
  /**
   * A server error of this request is reported and takes the whole page, unless this says 'reportOnly', or `false` for
   * neither.
   */
  useErrorBoundary?: boolean | 'reportOnly'
  /** After so many milliseconds without the beginning of an answer the server counts as one that gives none. */
  timeLimit?: number
}

export type QueryValue = string | number | boolean | Date | null | undefined
export type QueryParams = Record<string, QueryValue | QueryValue[]>

/** A call of the HTTP client; `url` is the whole address. */
export interface ApiRequest {
  url: string
  method: string
  data?: unknown
  params?: QueryParams
  headers?: Record<string, string>
  opts?: RequestOptions
  /** Breaks the call off. */
  signal?: AbortSignal
  /** Is called when the answer begins; the rest may take its time. */
  onAnswer?: () => void
}

/** What the server answered, whatever its status; `data` is null for an empty body. */
export interface ApiResponse<Data = unknown> {
  status: number
  data: Data
  request: ApiRequest
}

/** A canned answer for the mock mode. */
export interface MockResponse {
  ok: boolean
  status: number
  json: () => unknown
}

/** What an endpoint asks of the gateway; here `url` is the path below the table's base address. */
export interface ApiBaseQueryArgs extends ApiRequest {
  mockData?: MockResponse
}

/** A failed call: without a status when no answer came. */
export interface ApiError {
  status?: number
  data?: unknown
}

export interface TokenResponse {
  access_token: string
  token_type: string
  expires_in: number
  refresh_token?: string
}
