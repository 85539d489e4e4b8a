import { current } from '@reduxjs/toolkit'
import { isDeepEqual } from '@/helpers/isDeepEqual'
import type { AppThunk, StoreState } from '@/store/types'

interface Table<Endpoints> {
  endpoints: Endpoints
}

/** The cache functions of RTK Query that are used here, typed for any query name. */
interface Cache {
  util: {
    selectCachedArgsForQuery: (state: StoreState, query: string) => unknown[]
    updateQueryData: (
      query: string,
      argument: unknown,
      change: (answer: never) => unknown,
    ) => AppThunk<unknown>
  }
}

type AnswerOf<Endpoint> = Endpoint extends { Types: { ResultType: infer Answer } } ? Answer : never

/** Changes every cached answer of a query, whatever its arguments. */
export const changeCachedAnswers =
  <Endpoints, Query extends keyof Endpoints & string, Answer extends AnswerOf<Endpoints[Query]>>(
    table: Table<Endpoints>,
    query: Query,
    change: (answer: Answer) => Answer | void,
  ): AppThunk =>
  (dispatch, getState) => {
    const { util } = table as unknown as Cache
    for (const argument of util.selectCachedArgsForQuery(getState(), query))
      dispatch(util.updateQueryData(query, argument, change))
  }

type Found<Item> = (Item | null | undefined)[]
/** For each query, a function that finds the items in its answer. */
type ItemsIn<Endpoints> = {
  [Query in keyof Endpoints]?: (answer: AnswerOf<Endpoints[Query]>) => Found<{ id?: string }>
}
type ItemOf<Queries> = Queries[keyof Queries] extends (answer: never) => Found<infer Item> ? Item : never

type Members = Record<string, unknown>
type FindItems = (answer: never) => Found<Members>

/**
 * For optimistic updates: creates a thunk that changes the item with the given id in every cached answer. It returns an
 * undo function, which restores only members that still have the value set here: a newer change or a refetched answer
 * stays.
 */
export const changeCachedItems =
  <Endpoints, Queries extends ItemsIn<Endpoints>>(table: Table<Endpoints>, itemsIn: Queries) =>
  (id: string, getMembers: (item: ItemOf<Queries>) => Partial<ItemOf<Queries>>): AppThunk<() => void> =>
  (dispatch, getState) => {
    const { util } = table as unknown as Cache

    function changeAnswer(query: string, argument: unknown, findItems: FindItems) {
      const changeItem = (change: (item: Members) => void) =>
        dispatch(
          util.updateQueryData(query, argument, answer => {
            for (const item of findItems(answer)) if (item?.id === id) change(item)
          }),
        )

      let before: Members = {}
      let members: Members = {}
      changeItem(item => {
        before = current(item)
        members = getMembers(before as ItemOf<Queries>)
        Object.assign(item, members)
      })
      return () =>
        changeItem(item => {
          for (const name in members) if (isDeepEqual(item[name], members[name])) item[name] = before[name]
        })
    }

    const undoSteps = Object.entries(itemsIn as Record<string, FindItems>).flatMap(([query, findItems]) =>
      util
        .selectCachedArgsForQuery(getState(), query)
        .map(argument => changeAnswer(query, argument, findItems)),
    )
    return () => undoSteps.forEach(undo => undo())
  }
