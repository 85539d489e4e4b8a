/**
 * Names the states of opening a shared link, as values and as a type.
 */
export const ActionType = {
  LOADING: 'LOADING',
  NOT_FOUND: 'NOT_FOUND',
  REQUEST_ERROR: 'REQUEST_ERROR',
  GO_TO_LOGIN: 'GO_TO_LOGIN',
} as const
export type ActionType = (typeof ActionType)[keyof typeof ActionType]
