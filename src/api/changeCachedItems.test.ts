/*
 * Runs the cache-changing thunks against a real store, with a small RTK Query table that answers
 * from the `posts` variable. Each test starts with a new store holding three answers: the list
 * under two arguments, and post b alone. Tests change items through `dispatch`, may replace
 * `posts` and fetch again, then undo and compare the cache.
 */
import './testing/device'
import { configureStore } from '@reduxjs/toolkit'
import { createApi } from '@reduxjs/toolkit/query'
import { beforeEach, expect, test } from 'vitest'
import type { AppDispatch } from '@/store/types'
import { changeCachedAnswers, changeCachedItems } from './changeCachedItems'

interface Post {
  id: string
  isStarred?: boolean
  likes?: { total: number; me?: string | null }
}

/** The server's data, and functions that reject the pending calls of `star`. */
let posts: (Post | null)[]
let refuseStar: Record<string, () => void>

const table = createApi({
  reducerPath: 'api',
  // Not reached, as each endpoint below answers through its own queryFn.
  baseQuery: () => ({ error: {} }),
  endpoints: build => ({
    getPosts: build.query<(Post | null)[], { isHome: boolean }>({ queryFn: () => ({ data: posts }) }),
    getPost: build.query<{ post?: Post | null }, string>({
      queryFn: id => ({ data: { post: posts.find(post => post?.id === id) } }),
    }),
    star: build.mutation<null, { id: string; isStarred: boolean; attempt: string }>({
      // The call stays pending until a test calls the function stored under its attempt. The id
      // would not do as the key, since two calls for one post overlap.
      queryFn: ({ attempt }) =>
        new Promise(resolve => (refuseStar[attempt] = () => resolve({ error: { status: 400 } }))),
      onQueryStarted({ id, isStarred }, { dispatch, queryFulfilled }) {
        const undo = (dispatch as AppDispatch)(changePost(id, () => ({ isStarred })))
        queryFulfilled.catch(undo)
      },
    }),
  }),
})

const changePost = changeCachedItems(table, {
  getPosts: list => list,
  getPost: ({ post }) => [post],
})

const createStore = () =>
  configureStore({
    reducer: { api: table.reducer },
    middleware: getDefault => getDefault().concat(table.middleware),
  })
let store: ReturnType<typeof createStore>
/**
 * Looks up `store` at each call, because beforeEach replaces it.
 */
const dispatch = ((action: never) => store.dispatch(action)) as AppDispatch

const { getPosts, getPost, star } = table.endpoints
const fetchPosts = (isHome = false) =>
  store.dispatch(getPosts.initiate({ isHome }, { forceRefetch: true })).unwrap()
const cachedPosts = (isHome = false) => getPosts.select({ isHome })(store.getState()).data
const cachedPost = (id: string) => getPost.select(id)(store.getState()).data?.post

beforeEach(async () => {
  posts = [{ id: 'a' }, null, { id: 'b', likes: { total: 3 } }]
  refuseStar = {}
  store = createStore()
  await Promise.all([fetchPosts(), fetchPosts(true), store.dispatch(getPost.initiate('b'))])
})

test('an item changes in every cached answer, and comes back as it was', () => {
  const before = store.getState().api.queries
  // The spread comes after `total: 0`, so that is only a default: b keeps its 3.
  const undo = dispatch(changePost('b', ({ likes }) => ({ likes: { total: 0, ...likes, me: 'LIKE' } })))
  const liked = { id: 'b', likes: { total: 3, me: 'LIKE' } }
  expect(cachedPosts()).toEqual([{ id: 'a' }, null, liked])
  expect(cachedPosts(true)).toEqual(cachedPosts())
  expect(cachedPost('b')).toEqual(liked)
  undo()
  expect(store.getState().api.queries).toEqual(before)
})

test('an item that no answer holds changes nothing', () => {
  const before = store.getState()
  dispatch(changePost('c', () => ({ isStarred: true })))()
  // Compares identity: not even an equal copy of the state may replace it.
  expect(store.getState()).toBe(before)
})

test('after a fresh answer in another order, the change is taken back from its own item', async () => {
  const undo = dispatch(changePost('a', () => ({ isStarred: true })))
  posts = [{ id: 'new', isStarred: true }, { id: 'b' }, { id: 'a', isStarred: true }]
  await fetchPosts()
  undo()
  // The undo sets isStarred to undefined, which toEqual takes as missing. The new post keeps its
  // star although it stands where a was.
  expect(cachedPosts()).toEqual([{ id: 'new', isStarred: true }, { id: 'b' }, { id: 'a' }])
})

test('what the server says meanwhile stays', async () => {
  const undo = dispatch(
    changePost('b', ({ likes }) => ({ isStarred: true, likes: { total: 3, ...likes, me: 'LIKE' } })),
  )
  posts = [{ id: 'b', isStarred: true, likes: { total: 9, me: 'LOVE' } }]
  await fetchPosts()
  undo()
  // Only likes is compared: it differs from the value set, so it stays, while isStarred still
  // equals it and is taken back.
  expect(cachedPosts()).toMatchObject([{ likes: { total: 9, me: 'LOVE' } }])
  expect(cachedPosts(true)?.[2]).toEqual({ id: 'b', likes: { total: 3 } })
})

test('a failure leaves a newer change of the same item alone', async () => {
  const first = store.dispatch(star.initiate({ id: 'a', isStarred: true, attempt: 'first' }))
  void store.dispatch(star.initiate({ id: 'a', isStarred: false, attempt: 'second' }))
  refuseStar.first!()
  // Without unwrap, a failed mutation resolves instead of throwing.
  await first
  expect(cachedPosts()?.[0]).toEqual({ id: 'a', isStarred: false })
})

test('a list changes under all its arguments', () => {
  // `void` drops the length that unshift returns: an Immer recipe must not change its draft and
  // also return another value.
  dispatch(changeCachedAnswers(table, 'getPosts', list => void list.unshift({ id: 'top' })))
  expect([cachedPosts()?.[0], cachedPosts(true)?.[0]]).toEqual([{ id: 'top' }, { id: 'top' }])
})
