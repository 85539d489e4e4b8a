/*
 * Defines the account record and a set of ready-made users, each standing for one special case.
 * `createAccount` fills in what a user does not state, so an entry in `PEOPLE` shows just what
 * sets it apart. The accounts are built once, when the module loads, and other data refers to them
 * by email or contact id.
 */
import type { PreferredLocation } from '@/modules/Core/types/coreState'
import { CONTRACT, HARBOUR_COURT, MILL_YARD, OBSERVATORY, RIVERSIDE } from './sites.ts'

/**
 * The optional fields carry meaning by their absence: `withoutSite` has a contract but no site,
 * and `withoutContract` has neither.
 */
export interface Account {
  email: string
  password: string
  /**
   * Random for the users below, so it differs after each restart; do not store it in fixtures.
   */
  contactId: string
  firstName: string
  lastName: string
  mobile: string | null
  languageCode: string
  contractId?: string
  siteId?: string
  /**
   * Set for `helpdesk` and `manager` alone; the other test users leave it undefined.
   */
  roles?: string[]
  isSso?: boolean
  preferredLocation?: PreferredLocation | null
  allowContent: string
  allowOffers: string
}

/** Part of the link in the reset email, together with the contact's id. */
export const RESET_CODE = 'reset/code+1='

/** The password of all test users. */
export const PASSWORD = 'Sunny-Meadow-7'

/**
 * The details are spread last and so win over the defaults, including the random contact id. A key
 * passed explicitly as undefined also replaces its default, so leave out what is not known.
 */
export const createAccount = (details: Partial<Account> & Pick<Account, 'email'>): Account => ({
  password: PASSWORD,
  contactId: crypto.randomUUID(),
  firstName: '',
  lastName: '',
  mobile: null,
  languageCode: 'en-GB',
  allowContent: '224960000',
  allowOffers: '224960000',
  ...details,
})

/** The test users, by what is special about them. */
export const PEOPLE = {
  employee: createAccount({
    email: 'emma.laurent@example.com',
    firstName: 'Emma',
    lastName: 'Laurent',
    mobile: '+33 6 12 34 56 78',
    contractId: CONTRACT.id,
    siteId: RIVERSIDE.id,
  }),
  withoutSite: createAccount({
    email: 'noah.berger@example.com',
    firstName: 'Noah',
    lastName: 'Berger',
    contractId: CONTRACT.id,
  }),
  withoutContract: createAccount({ email: 'lina.novak@example.com', firstName: 'Lina', lastName: 'Novak' }),
  singleSignOn: createAccount({
    email: 'oscar.reid+mill&yard@sso.example.com',
    firstName: 'Oscar',
    lastName: 'Reid',
    contractId: CONTRACT.id,
    siteId: MILL_YARD.id,
    isSso: true,
  }),
  behindOnPolicies: createAccount({
    email: 'maya.lind@example.com',
    firstName: 'Maya',
    lastName: 'Lind',
    contractId: CONTRACT.id,
    siteId: RIVERSIDE.id,
  }),
  lodger: createAccount({
    email: 'ruben.claes@example.com',
    firstName: 'Ruben',
    lastName: 'Claes',
    mobile: '+32 470 12 34 56',
    contractId: CONTRACT.id,
    siteId: HARBOUR_COURT.id,
  }),
  host: createAccount({
    email: 'helene.faure@example.com',
    firstName: 'Hélène',
    lastName: 'Faure',
    mobile: '+33 6 98 76 54 32',
    contractId: CONTRACT.id,
    siteId: OBSERVATORY.id,
  }),
  helpdesk: createAccount({
    email: 'priya.shah@example.com',
    firstName: 'Priya',
    lastName: 'Shah',
    contractId: CONTRACT.id,
    siteId: MILL_YARD.id,
    roles: ['Consumer App User', 'Consumer App User - Helpdesk'],
  }),
  /** Has so many roles that only portals take the token: a login refuses one of more than 4000 characters. */
  manager: createAccount({
    email: 'ines.moreau@example.com',
    firstName: 'Ines',
    lastName: 'Moreau',
    contractId: CONTRACT.id,
    siteId: MILL_YARD.id,
    roles: Array.from({ length: 80 }, (_, site) => `Consumer App User - Site manager ${site}`),
  }),
}

/**
 * Follows the keys of `PEOPLE`, so renaming a user there makes the compiler report outdated uses.
 */
export type Person = keyof typeof PEOPLE
