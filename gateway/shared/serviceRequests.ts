/*
 * Derives what a user sees of the service requests from their age at the moment of the call, so no
 * timer has to update them. The list keeps the account's own requests that are old enough, and the
 * lookup of one request searches that same list. A request that is too new or belongs to another
 * account therefore gets a 404.
 */
import { SECOND } from '@/config/constants'
import { REQUESTS, type GatewayRequest } from '../data/serviceRequests.ts'
import type { GatewayContext } from '../gateway.ts'
import { refuse } from './refuse.ts'
import { createState } from './world.ts'

/** The ages at which a new request appears in the list and changes its status. */
const LISTED_AFTER = 20 * SECOND
/**
 * Must stay sorted by age, as the last entry reached wins: 130 seconds give 'In Progress'.
 */
const PROGRESS: [age: number, status: string][] = [
  [0, 'Pending'],
  [120 * SECOND, 'In Progress'],
  [900 * SECOND, 'Completed'],
]

export const requestsOf = createState(REQUESTS)

const ageOf = ({ createdAt }: GatewayRequest) => Date.now() - createdAt

export const statusOf = (request: GatewayRequest) =>
  request.currentStatus ?? PROGRESS.findLast(([age]) => ageOf(request) >= age)?.[1]

const isListed = (request: GatewayRequest) =>
  request.currentStatus !== undefined || ageOf(request) >= LISTED_AFTER

/** The user's own requests, the newest first. */
export const listOwnRequests = (c: GatewayContext) =>
  requestsOf(c)
    .filter(request => request.owner === c.var.account.email && isListed(request))
    .toSorted((one, other) => other.createdAt - one.createdAt)

export const findOwnRequest = (c: GatewayContext, id: string) =>
  listOwnRequests(c).find(request => request.id === id) ?? refuse(404, 'This request is unknown')
