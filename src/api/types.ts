export interface RequestOptions {
  /** Sends the request without the bearer token and without refreshing it. */
  withoutAccessToken?: boolean
  /** While offline, a GET is answered from its stored copy, and a POST or PATCH is queued. */
  offlineMode?: boolean
  /** Stored with a queued write, to show it on the device. It is not sent. */
  queueContext?: unknown
  /**
   * By default a server error is reported and replaces the screen with the error page. 'reportOnly' keeps the screen;
   * `false` also leaves out the report.
   */
  useErrorBoundary?: boolean | 'reportOnly'
  /**
   * Aborts the request when no response has begun after this time, in milliseconds. Default: ten seconds for
   * reads, none for writes. The next try to read gets more.
   */
  timeLimit?: number
}

export type QueryValue = string | number | boolean | Date | null | undefined
export type QueryParams = Record<string, QueryValue | QueryValue[]>

/** A request of the HTTP client; `url` is the full address. */
export interface ApiRequest {
  url: string
  method: string
  data?: unknown
  params?: QueryParams
  headers?: Record<string, string>
  opts?: RequestOptions
  signal?: AbortSignal
  /** Called when the response begins, before its body has arrived. */
  onAnswer?: () => void
}

/** A response with any status; `data` is null for an empty body. */
export interface ApiResponse<Data = unknown> {
  status: number
  data: Data
  request: ApiRequest
}

/** A response in the mock mode. */
export interface MockResponse {
  ok: boolean
  status: number
  json: () => unknown
}

/** The result of an endpoint's `query`; here `url` is the path below the table's base address. */
export interface ApiBaseQueryArgs extends ApiRequest {
  mockData?: MockResponse
}

/** A failed call; `status` is undefined when there was no response. */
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
