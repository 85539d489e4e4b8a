/*
 * Saves changes of the user's context in their account and, once the server has accepted them, in
 * the state. The argument configuration splits each change: `toBody` fields are sent, `toThen`
 * fields reach the 202 handler, and many are both. Syncing the language is such a change with a
 * single field.
 */
import { createApiAction } from '@/api/legacyActions/requestActions'
import type { AppDispatch, AppThunk } from '@/store/types'
import { coreConfig } from '../api/coreConfig'
import { languages } from '../languages'
import { mockResponse } from '../mocks/mockResponse'
import { persistLocallyUserSpecific } from '../state/persistDescriptors'
import type { PreferredLocation } from '../types/coreState'

const { baseUrl, contextUrl } = coreConfig()

interface UserContextChange {
  mobile?: string
  preferredLanguageCode?: string
  preferredLocationId?: string
  /**
   * Meant for the state only: the request carries `preferredLocationId` instead, so callers that
   * change the location pass both.
   */
  preferredLocation?: PreferredLocation
  allowContent?: string
  allowOffers?: string
}

export const updateUserContext = createApiAction({
  argConfig: {
    mobile: { toBody: true, toThen: true },
    preferredLanguageCode: { toBody: true, toThen: true },
    preferredLocationId: { toBody: true },
    preferredLocation: { toThen: true },
    allowContent: { toBody: true, toThen: true },
    allowOffers: { toBody: true, toThen: true },
  },
  preRequest: { urlConstructor: () => baseUrl + contextUrl, init: { method: 'POST' } },
  lockAction: { type: 'USER_CONTEXT_UPDATING' },
  mock: mockResponse.updateUserContext,
  handlers: {
    // The state takes its values from the change that was sent, not from the answer. The language
    // code is turned into the id used by the account; a missing or unknown code gives undefined.
    202: (_answer: unknown, dispatch: AppDispatch, change: UserContextChange) =>
      dispatch({
        type: 'USER_CONTEXT_UPDATE_ACCEPTED',
        mobile: change.mobile,
        preferredLocation: change.preferredLocation,
        preferredLanguageId: languages.find(({ code }) => code === change.preferredLanguageCode)
          ?.backLanguageId,
        persistLocally: persistLocallyUserSpecific,
      }),
    // Ends the update without any values, so this action brings none of the refused change into
    // the state.
    other: (dispatch: AppDispatch) => {
      dispatch({ type: 'USER_CONTEXT_UPDATE_FINISHED' })
      console.error('Error attempting to update user context')
    },
  },
})

/** Saves the language that the user has chosen on this device in their account. */
export const syncLanguage =
  (chosenCode: string | undefined, accountLanguageId: string | undefined): AppThunk =>
  dispatch => {
    // Nothing is sent if no language was chosen, if its code isn't in the list, or if the account
    // already has it. The comparison uses ids, while the request carries the code.
    const chosen = languages.find(({ code }) => code === chosenCode)
    if (chosen && chosen.backLanguageId !== accountLanguageId) {
      void dispatch(updateUserContext({ preferredLanguageCode: chosen.code }))
    }
  }
