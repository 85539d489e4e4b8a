import type { AppLocation } from './history'

/**
 * The navigation state of pages that the back button in the title bar has opened: for the browser, these are new
 * entries.
 */
export const BY_BACK_BUTTON = { fromBackButton: true }

export const isByBackButton = ({ state }: Pick<AppLocation, 'state'>) =>
  (state as Partial<typeof BY_BACK_BUTTON> | null)?.fromBackButton === true
