import { history, type AppLocation } from './history'

/** Marks a page to which the title bar's button led back: to the browser that is a step on. */
export const BY_BACK_BUTTON = { fromBackButton: true }

export const isByBackButton = ({ state }: Pick<AppLocation, 'state'>) =>
  (state as Partial<typeof BY_BACK_BUTTON> | null)?.fromBackButton === true

/** Whether the open page is one to which a step back led. */
export const isComingBack = () => history.action === 'POP' || isByBackButton(history.location)
