/*
 * Runs the shared history against the real browser history. Moves by push and replace take effect
 * at once, while steps back arrive later with a "popstate" event, so those tests wait or poll. The
 * tests share one history, and each starts from a new "/start" entry.
 */
import { beforeEach, expect, onTestFinished, test } from 'vitest'
import { history } from './history'

const address = () => window.location.pathname + window.location.search + window.location.hash

const until = (path: string) => expect.poll(() => history.location.pathname).toBe(path)

/**
 * Must be called before the event arrives, as it hears only the next one.
 */
const nextStep = () => new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))

/** Blocks every navigation. Tests can remove the blocker before they end. */
function blockAll() {
  const release = history.block(() => true)
  onTestFinished(release)
  return release
}

function record() {
  const moves: string[] = []
  onTestFinished(history.listen(({ pathname }, action) => void moves.push(`${action} ${pathname}`)))
  return moves
}

beforeEach(() => history.push('/start'))

// The last two would name another host if their double slash reached the browser as an address.
test.each([
  ['/a?b=1#c', '/a?b=1#c'],
  [{ pathname: '/a', search: 'b=1', hash: 'c' }, '/a?b=1#c'],
  [{ search: '?b=1' }, '/start?b=1'],
  ['//other.example/a', '/a'],
  [{ pathname: '/.//other.example' }, '/other.example'],
])('a move takes effect at once: %j', (to, expected) => {
  history.push(to, { from: 'test' })
  expect(address()).toBe(expected)
  expect(history.location).toMatchObject({ pathname: window.location.pathname, state: { from: 'test' } })
})

test('going back brings the earlier page with its state; a replaced one is gone', async () => {
  history.replace('/first', { list: 1 })
  history.push('/second')
  history.replace('/third')
  const moves = record()
  history.goBack()
  await until('/first')
  expect(history.location.state).toEqual({ list: 1 })
  expect(moves).toEqual(['POP /first'])
})

test('an entry of an earlier version of the client keeps its place and state, and gets its own path', async () => {
  history.push('/list?search=a', { kept: true })
  const { key, index, state } = window.history.state
  const earlierEntry = { key, index, state }
  // Without `paths`, the entry looks like an earlier one. On the way back it is completed with its
  // own path only, not with those of the page just left.
  window.history.replaceState(earlierEntry, '')
  history.push('/next')
  history.goBack()
  await until('/list')
  expect(window.history.state).toEqual({ ...earlierEntry, paths: ['/list?search=a'] })
})

test('a blocked page stays, also when the browser goes back', async () => {
  history.push('/form')
  const moves = record()
  const release = blockAll()
  history.push('/elsewhere')
  window.history.back()
  // The browser has already moved when the blocker is asked, so the block shows as two steps: back
  // to "/start", then forward to "/form". Listeners hear of neither.
  await nextStep()
  expect(window.location.pathname).toBe('/start')
  await nextStep()
  expect(window.location.pathname).toBe('/form')
  expect(moves).toEqual([])

  release()
  history.goBack()
  await until('/start')
})

// A link to a part creates an entry without state. It counts as one step forward, so a block
// undoes it by going back one.
test('a step that the browser took by itself can be blocked and undone too', async () => {
  const release = blockAll()
  window.location.hash = 'part'
  await expect.poll(() => window.location.hash).toBe('')
  release()
  // If the history still took the next step for its own undoing, it would ignore this one and stay
  // at "/next".
  history.push('/next')
  history.goBack()
  await until('/start')
})

test('all hear of every move in its order, also when one of them moves on at once', () => {
  onTestFinished(
    history.listen(({ pathname }) => {
      // This listener comes first and navigates while the first move is still being reported. The
      // second move waits in a queue; otherwise the recorder would hear REPLACE before PUSH.
      if (pathname === '/broken') history.replace('/error')
    }),
  )
  const moves = record()
  history.push('/broken')
  expect(moves).toEqual(['PUSH /broken', 'REPLACE /error'])
})
