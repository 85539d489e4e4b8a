import { makeModuleActionCreator } from '@/store/actionCreators'
import { moduleId } from './config'

/** To be dispatched once the user has been told that their site has changed. */
export const clearSiteIdBeforeChange = makeModuleActionCreator('CLEAR_SITE_ID_BEFORE_CHANGE', {}, moduleId)
