/*
 * Checks how long useKeptForm keeps what was entered: across a rebuilt screen, a change of page
 * and a change of user. A small component publishes the hook's result in `form`, through which the
 * tests type, hold and forget. The entries live in a map outside React, so unmounting alone
 * doesn't separate one test from the next.
 */
import { useLayoutEffect } from 'react'
import { beforeEach, expect, test } from 'vitest'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { useKeptForm } from './useKeptForm'

const emptyForm = { text: '', files: [] as string[] }
const PAGE = '/service_request/1/comment'

let form: ReturnType<typeof useKeptForm<typeof emptyForm>>

function Form() {
  const shown = useKeptForm(emptyForm)
  // Without a dependency list this runs after every render, so `form` has the current values and
  // functions.
  useLayoutEffect(() => void (form = shown))
  return <p>{shown.values.text}</p>
}

const open = (contactId = 'emma') =>
  renderInApp(<Form />, {
    path: PAGE,
    core: { user: { username: contactId, firstName: contactId, contactId } },
  })

// Removes the entry of the form rendered last; before the first test there is none.
beforeEach(() => form?.forget())

test('a file that took its time leaves what was typed meanwhile', async () => {
  const screen = await open()
  // Taken from the first render, `attach` must still add to the text typed after it.
  const { change: attach } = form
  form.change({ text: 'It drips' })
  attach({ files: ['drops.png'] })
  await expect.element(screen.getByText('It drips')).toBeVisible()
  expect(form.values).toEqual({ text: 'It drips', files: ['drops.png'] })
})

test('a form outlives its screen, but not its page', async () => {
  const first = await open()
  form.change({ text: 'It drips' })
  await first.unmount()
  const second = await open()
  expect(form.values.text).toBe('It drips')

  // The hook compares the paths while unmounting, so the page has to change first.
  history.push('/home')
  await second.unmount()
  await open()
  expect(form.values.text).toBe('')
})

test('once sending has begun, a form outlives its page too, for its user alone', async () => {
  const screen = await open()
  form.change({ text: 'It drips' })
  form.hold()
  history.push('/home')
  await screen.unmount()

  // The contact id is part of the key, so oscar finds no entry on the same path.
  const other = await open('oscar')
  expect(form.values.text).toBe('')
  await other.unmount()
  await open()
  expect(form.values.text).toBe('It drips')
})
