/*
 * Turns the arguments of an action into the request to be sent. `routeArguments` sorts them by the
 * configuration into one group per destination; `createRequestRecord` then fills the route into
 * the URL and gathers the rest, with a hash as key. The groups `toLockAction` and `toThen` are no
 * part of the request and stay with the caller.
 */
import { md5 } from '@/helpers/md5'
import { pathSegment } from '../gatewayPath'
import type { QueryParams } from '../types'

const DESTINATIONS = ['toRoute', 'toBody', 'toQueryString', 'toHeaders', 'toLockAction', 'toThen'] as const
type Destination = (typeof DESTINATIONS)[number]

/** Assigns an argument of a request action to a part of the request, under its own name or another one. */
type ArgumentRouting<Args> = Partial<Record<Destination, boolean>> & {
  rename?: string
  defaultValue?: (args: Partial<Args>) => unknown
}

export type ArgumentConfig<Args> = { [Name in keyof Args]?: ArgumentRouting<Args> }

type RoutedArguments = Record<Destination, Record<string, unknown>>

export interface PreRequest {
  urlConstructor: (routeArgs: Record<string, unknown>) => string
  init: { method: string; headers?: Record<string, string> }
}

export interface RequestRecord {
  /** A hash of all other members, which identifies equal requests. */
  key: string
  url: string
  method: string
  headers: Record<string, string>
  body: Record<string, unknown>
  queryString: QueryParams
}

export function routeArguments<Args extends object>(config: ArgumentConfig<Args>, args: Partial<Args>) {
  const routed = Object.fromEntries(DESTINATIONS.map(destination => [destination, {}])) as RoutedArguments
  for (const name of Object.keys(config) as (keyof Args & string)[]) {
    const routing = config[name] ?? {}
    // Null, 0 and an empty string count as given; the default is made for undefined alone, and an
    // argument still undefined is left out.
    const value = args[name] === undefined ? routing.defaultValue?.(args) : args[name]
    if (value === undefined) continue
    for (const destination of DESTINATIONS) {
      if (routing[destination]) routed[destination][routing.rename ?? name] = value
    }
  }
  return routed
}

/**
 * The replacement is a function because `replace` would read `$&` and the like in a string as
 * patterns.
 */
const fillPath = (url: string, routeArgs: Record<string, unknown>) =>
  Object.entries(routeArgs).reduce(
    (path, [name, value]) => path.replace(`:${name}`, () => pathSegment(value as string)),
    url,
  )

export function createRequestRecord(
  { urlConstructor, init }: PreRequest,
  { toRoute, toHeaders, toBody, toQueryString }: RoutedArguments,
): RequestRecord {
  const request = {
    url: fillPath(urlConstructor(toRoute), toRoute),
    method: init.method,
    headers: { ...init.headers, ...(toHeaders as Record<string, string>) },
    body: toBody,
    queryString: toQueryString as QueryParams,
  }
  // Equal requests must give the same text: members follow the order of the configuration,
  // whatever the order of the passed arguments.
  return { ...request, key: md5(JSON.stringify(request)) }
}
