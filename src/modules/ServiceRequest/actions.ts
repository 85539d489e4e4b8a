import { makeModuleActionCreator } from '@/store/actionCreators'
import { moduleId } from './config'

/** Forgets the site from before the last change, once the user has been told of it. */
export const clearSiteIdBeforeChange = makeModuleActionCreator('CLEAR_SITE_ID_BEFORE_CHANGE', {}, moduleId)
