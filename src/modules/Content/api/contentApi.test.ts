/*
 * Runs the content endpoints in a real store against a test gateway, whose answers a test replaces
 * through addFault. Before each test the gateway is reset, a new store is made and the user signs
 * in, so no cached data carries over. The reaction tests first load one article into three cache
 * entries and then compare what each of them holds.
 */
import '@/api/testing/device'
import { addFault, callsOf, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { beforeEach, expect, test } from 'vitest'
import { createAppStore } from '@/store/createAppStore'
import { RIVERSIDE } from '../../../../gateway/data/sites.ts'
import { contentApi } from './contentApi'

const { getHome, getContent, updateContentReaction, deleteContentReaction } = contentApi.endpoints
const FEED = 'GET /v1/contents/homepage'
const REACTION = '* /v1/contents/*/reaction'
/** The employee and two others have reacted to this article. */
const LOCKERS = 'news-6'

const place = { siteId: RIVERSIDE.id, languageCode: 'en-GB' }
/**
 * The additional argument gives this feed a cache entry of its own beside that of place, so a
 * reaction has to reach both.
 */
const widgets = { ...place, useErrorBoundary: false } as const

let store: ReturnType<typeof createAppStore>
beforeEach(async () => {
  resetGateway()
  store = createAppStore()
  await signIn()
})

/**
 * Reads the cached state directly and sends no request, so it shows a change as soon as the store
 * has it.
 */
const findIn = (feed: typeof place) =>
  getHome
    .select(feed)(store.getState())
    .data?.find(({ id }) => id === LOCKERS)?.reactions
const onPage = () =>
  getContent.select({ id: LOCKERS, siteId: RIVERSIDE.id })(store.getState()).data?.reactions
const everywhere = () => [findIn(place), findIn(widgets), onPage()]

const openAll = () =>
  Promise.all([
    store.dispatch(getHome.initiate(place)).unwrap(),
    store.dispatch(getHome.initiate(widgets)).unwrap(),
    store.dispatch(getContent.initiate({ id: LOCKERS, siteId: RIVERSIDE.id })).unwrap(),
  ])

test('the feed leaves out outside surveys and what no list can show', async () => {
  // Of the two entries with the id "a" the later one remains, null and the survey are dropped, and
  // "c" stays with an empty title and without a date, since "soon" can't be read as one.
  const contents = [
    { id: 'a', type: 'Normal', title: null, publishedDate: '8/5/2024 2:54:00 PM', reactions: null },
    null,
    { id: 'a', type: 'Normal', title: 'Again', images: ['picture'] },
    { id: 'b', type: 'Inmoment-Survey' },
    { id: 'c', publishedDate: 'soon' },
  ]
  await addFault({ call: FEED, status: 200, body: { contents } })
  const feed = await store.dispatch(getHome.initiate(place)).unwrap()
  expect(feed.map(({ id, title, imageId }) => [id, title, imageId])).toEqual([
    ['a', 'Again', 'picture'],
    ['c', '', undefined],
  ])
  expect(feed[1]).toMatchObject({ publishedDate: undefined, reactions: { total: 0, reactions: [] } })
})

// Both bodies must end as an error; an empty feed would hide the failure from the user.
test.each([{}, null])('an answer without the feed is a failure: %j', async body => {
  await addFault({ call: FEED, status: 200, body })
  expect(await store.dispatch(getHome.initiate(place))).toHaveProperty('isError', true)
})

test('a reaction shows everywhere at once, then with the server’s counts', async () => {
  await openAll()
  // The delay holds the answer back, so the check right after the dispatch sees the change that
  // was made before the server replied.
  await addFault({ call: REACTION, delay: 100 })
  const sending = store.dispatch(updateContentReaction.initiate({ id: LOCKERS, reactionType: 'LOVE' }))
  // The total stays at 3 because the user's INTERESTING is replaced by LOVE and no reaction is
  // added.
  for (const shown of everywhere()) expect(shown).toMatchObject({ me: 'LOVE', total: 3 })
  await sending
  const counts = [
    { type: 'INTERESTING', count: 2 },
    { type: 'LOVE', count: 1 },
  ]
  for (const shown of everywhere()) expect(shown).toMatchObject({ me: 'LOVE', reactions: counts })
})

// A refused call gives the user's INTERESTING back. One that succeeds without counts leaves the
// user without a reaction, and the total of 3 stands until real counts arrive.
test.each([
  ['refused', { status: 500 }, 'INTERESTING'],
  ['answered without counts', { status: 200 }, null],
])('taking a reaction back that is %s keeps the counts', async (_, fault, me) => {
  await openAll()
  await addFault({ call: REACTION, ...fault })
  // Reading the article fails too, so no fresh counts can come from loading it again.
  await addFault({ call: 'GET /v1/contents/*', status: 503 })
  await store.dispatch(deleteContentReaction.initiate({ id: LOCKERS }))
  for (const shown of everywhere()) expect(shown).toMatchObject({ me, total: 3 })
  // A single call shows that the refused request is not repeated.
  expect(await callsOf(`DELETE /v1/contents/${LOCKERS}/reaction`)).toHaveLength(1)
})

// The gateway answers with status 200 here, so the code in the body alone has to turn the answer
// into a 403.
test('an article that the user may not read is refused, whatever the status', async () => {
  const body = { error: { code: 'SITE_HIDDEN' } }
  await addFault({ call: 'GET /v1/contents/*', status: 200, body })
  const { error } = await store.dispatch(getContent.initiate({ id: 'a', siteId: RIVERSIDE.id }))
  expect(error).toEqual({ status: 403, data: body })
})

// An article without an id takes the one it was asked for, while an empty object doesn't count as
// an article.
test.each([
  ['without its id has that of its address', { title: 'Lockers' }, { data: { id: 'a', title: 'Lockers' } }],
  ['without anything is a failure', {}, { isError: true }],
])('an article %s', async (_, body, result) => {
  await addFault({ call: 'GET /v1/contents/*', status: 200, body })
  expect(await store.dispatch(getContent.initiate({ id: 'a', siteId: RIVERSIDE.id }))).toMatchObject(result)
})
