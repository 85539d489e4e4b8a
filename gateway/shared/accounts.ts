/*
 * Keeps the accounts as state that starts with `PEOPLE`, and finds one by email.
 */
import { PEOPLE } from '../data/accounts.ts'
import type { GatewayContext } from '../gateway.ts'
import { createState } from './world.ts'

export const accountsOf = createState(Object.values(PEOPLE))

/**
 * Only the given email is trimmed and lowercased, so stored ones must be in lower case.
 */
export const findAccount = (c: GatewayContext, email = '') =>
  accountsOf(c).find(account => account.email === email.trim().toLowerCase())
