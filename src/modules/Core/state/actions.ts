import { makeActionCreator, makeModuleActionCreator } from '@/store/actionCreators'
import { moduleId } from '../config'
import type { MsTeamsContext } from '../types/coreState'

export const setGeography = makeModuleActionCreator<{ geoCode: string }>(
  'GEOGRAPHY_SET',
  { geoCode: {} },
  moduleId,
)

export const setDataTracking = makeModuleActionCreator<{ dataTracking: boolean }>(
  'SET_DATA_TRACKING',
  { dataTracking: {} },
  moduleId,
)

export const setMsTeamsContext = makeModuleActionCreator<MsTeamsContext>(
  'SET_MS_TEAMS_CONTEXT',
  { TeamsContext: {}, shouldRetryInit: {} },
  moduleId,
)

export const setUsername = makeActionCreator<{ username: string }>('USERNAME_SET', 'username')

export const clearSiteContext = makeActionCreator('CLEAR_SITE_CONTEXT')

export const clearErrors = { type: 'CLEAR_ERRORS' }
