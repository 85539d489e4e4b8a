/*
 * Checks the list of visited sites by running actions through the reducer.
 */
import { expect, test } from 'vitest'
import { defaultState, sitesReducer } from './sitesReducer'

const visit = (state: typeof defaultState, id: string) =>
  sitesReducer(state, { type: 'ADD_LAST_VISITED_SITE', site: { id, name: id } })

// The second visit to 'mill' moves it to the front instead of adding it again, and 'gate' as the
// fifth different site pushes out 'tower'.
test('remembers the last four sites, each once and the newest first, for one user', () => {
  const state = ['mill', 'tower', 'yard', 'mill', 'court', 'gate'].reduce(visit, defaultState)
  expect(state.visited.map(({ id }) => id)).toEqual(['gate', 'court', 'mill', 'yard'])
  expect(sitesReducer(state, { type: 'LOGGED_IN' }).visited).toEqual([])
})
