/*
 * Creates the actions with which other code changes the Core slice, some of them bound to this
 * module's `moduleId`.
 */
import { makeActionCreator, makeModuleActionCreator } from '@/store/actionCreators'
import { moduleId } from '../config'

export const setGeography = makeModuleActionCreator('GEOGRAPHY_SET', { geoCode: {} }, moduleId)

export const setDataTracking = makeModuleActionCreator('SET_DATA_TRACKING', { dataTracking: {} }, moduleId)

export const setMsTeamsContext = makeModuleActionCreator(
  'SET_MS_TEAMS_CONTEXT',
  { TeamsContext: {}, shouldRetryInit: {} },
  moduleId,
)

export const setUsername = makeActionCreator('USERNAME_SET', 'username')

export const clearSiteContext = makeActionCreator('CLEAR_SITE_CONTEXT')

/**
 * A finished action, not a creator: dispatch it as it is, without calling it.
 */
export const clearErrors = { type: 'CLEAR_ERRORS' } as const
