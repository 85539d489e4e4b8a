/*
 * Binds the list requests to the store's `dispatch`, so that a step can fetch its options without
 * knowing the store. Each loader resolves to the options or rejects on failure, and
 * `useFlowSentence` relies on that rejection to offer a retry.
 */
import { sitesApi } from '@/modules/Sites/frontDoor'
import type { AppDispatch } from '@/store/types'
import { feedbackApi } from '../../api'
import type { FeedbackFlowLoaders } from '../../types/feedbackFlow'

const { getFeedbackTypes, getServiceTypes, getAreaTypes, getSubjectTypes } = feedbackApi.endpoints
const { getSites } = sitesApi.endpoints
/**
 * Asks the gateway even when a cached answer exists, and leaves no subscription behind to clean
 * up.
 */
const fresh = { forceRefetch: true, subscribe: false }

/** The requests for the options of each step. */
export const createLoaders = (dispatch: AppDispatch): FeedbackFlowLoaders => ({
  getFeedbackTypes: () => dispatch(getFeedbackTypes.initiate(undefined, fresh)).unwrap(),
  getServiceTypes: () => dispatch(getServiceTypes.initiate(undefined, fresh)).unwrap(),
  getAreaTypes: () => dispatch(getAreaTypes.initiate(undefined, fresh)).unwrap(),
  getSubjectTypes: () => dispatch(getSubjectTypes.initiate(undefined, fresh)).unwrap(),
  getSites: async () => {
    const sites = await dispatch(getSites.initiate({ useErrorBoundary: 'reportOnly' }, fresh)).unwrap()
    // Sorts a copy, as the result belongs to the store's cache. Capitals sort before small
    // letters.
    return sites.toSorted((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)))
  },
})
