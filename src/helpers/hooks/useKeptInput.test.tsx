/*
 * Checks how long kept input lives and to whom it belongs. `Form` passes what the hook returns out
 * to `input`, so that the tests can act on it and move through `history` as a user would.
 */
import { useLayoutEffect } from 'react'
import { beforeEach, expect, test } from 'vitest'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '../history'
import { useKeptInput } from './useKeptInput'

interface Entries {
  text: string
  files: string[]
}

const PAGE = '/service_request/1/comment'

let input: ReturnType<typeof useKeptInput<Entries>>

function Form({ siteId }: { siteId: string }) {
  const shown = useKeptInput<Entries>(PAGE, siteId)
  // Runs at every commit, so `input` belongs to the latest render. `void` keeps the assigned
  // object from being returned as a cleanup.
  useLayoutEffect(() => void (input = shown))
  return <p>{shown.entries.text ?? 'Empty'}</p>
}

interface Visit {
  contactId?: string
  siteId?: string
}

const open = ({ contactId = 'emma', siteId = 'mill' }: Visit = {}) =>
  renderInApp(<Form siteId={siteId} />, {
    path: PAGE,
    core: { user: { username: contactId, firstName: contactId, contactId } },
  })

// The input outlives its components and would leak into the next test. Before the first one, no
// form has set `input` yet.
beforeEach(() => {
  input?.endSending()
  input?.restart()
})

test('a file that took its time leaves what was typed meanwhile', async () => {
  const screen = await open()
  // `attach` comes from the render before the text was typed. It must merge into the latest
  // entries, or the text would be lost.
  const { change: attach } = input
  input.change({ text: 'It drips' })
  attach({ files: ['drops.png'] })
  await expect.element(screen.getByText('It drips')).toBeVisible()
  expect(input.entries).toEqual({ text: 'It drips', files: ['drops.png'] })
})

test('what is entered outlives its screen, but not its pages', async () => {
  const first = await open()
  const { change: attach } = input
  input.change({ text: 'It drips' })
  await first.unmount()
  const second = await open()
  await expect.element(second.getByText('It drips')).toBeVisible()

  history.push('/home')
  // Leaving the page doesn't empty a screen that is still mounted; the input goes with the
  // unmount.
  await expect.element(second.getByText('It drips')).toBeVisible()
  await second.unmount()
  // A file that arrives after the input was dropped must not bring it back.
  attach({ files: ['late.png'] })
  await open()
  expect(input.entries).toEqual({})
})

test('a page that was left while its screen was gone starts empty', async () => {
  const screen = await open()
  input.change({ text: 'It drips' })
  await screen.unmount()
  history.push('/home')
  await open()
  expect(input.entries).toEqual({})
})

// The input was sent by the owner "emma mill"; the visits make it "oscar mill" and "emma tower",
// which both start empty.
test.each<[string, Visit]>([
  ['another user', { contactId: 'oscar' }],
  ['another site', { siteId: 'tower' }],
])('once sending has begun, it outlives its pages too, though not for %s', async (_, visit) => {
  const screen = await open()
  input.change({ text: 'It drips' })
  input.startSending()
  history.push('/home')
  await screen.unmount()
  const again = await open()
  await expect.element(again.getByText('It drips')).toBeVisible()
  await again.unmount()

  const other = await open(visit)
  await expect.element(other.getByText('Empty')).toBeVisible()
})
