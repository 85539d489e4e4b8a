/*
 * Exercises the list through what a user can see and press, found by role, name or text in a real
 * browser. The tests cover choosing, following links, running actions, editing through the dialog
 * and counting quantities. Most render the whole list, so they also cover how a row's report
 * becomes the selection given to the caller; the last one renders the quantity control by itself.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { AlertPortal } from '@/components/molecules/Alert/AlertPortal'
import { renderInApp } from '@/components/testing/renderInApp'
import { List } from './List'
import { QuantitySetter } from './QuantitySetter'

// France starts as checked, yet only Spain is reported, since a radio selection holds nothing but
// the changed row.
test('a press on a row’s text chooses it, and the list is named as a group of choices', async () => {
  const onChange = vi.fn()
  const items = ['France', 'Spain'].map(id => ({
    id,
    label: id,
    control: { type: 'radio' as const, props: { name: 'country', checked: id === 'France' } },
  }))
  await renderInApp(<List aria-label="Country" items={items} onChange={onChange} />)
  await expect.element(page.getByRole('radiogroup', { name: 'Country' })).toBeVisible()
  await page.getByText('Spain').click()
  expect(onChange).toHaveBeenCalledExactlyOnceWith([items[1]], 'Spain')
})

// One row for each kind of frame, plus a hidden one that must not reach the page.
test('rows lead somewhere, act, or only tell', async () => {
  const action = vi.fn()
  await renderInApp(
    <List
      data-testid="details"
      items={[
        { id: 'site', label: 'site', path: '/sites' },
        { id: 'web', label: 'web', externalPath: 'https://example.com' },
        { id: 'call', label: 'call', action },
        { id: 'secret', label: 'secret', hide: true },
        { id: 'state', label: 'state', value: 'open', lang: 'en' },
      ]}
    />,
  )
  await expect.element(page.getByRole('link', { name: 'site' })).toHaveAttribute('href', '/sites')
  await expect.element(page.getByRole('link', { name: 'web' })).toHaveAttribute('href', 'https://example.com')
  await page.getByRole('button', { name: 'call' }).click()
  expect(action).toHaveBeenCalled()
  expect(page.getByText('secret').elements()).toHaveLength(0)
  await expect.element(page.getByTestId('details-state-list-item-value')).toHaveTextContent('open')
  // `lang` is not a field of the row itself, so it is passed on to the label as an HTML attribute.
  await expect.element(page.getByTestId('details-state-list-item-label')).toHaveAttribute('lang', 'en')
})

// The empty text fails `validate`, so nothing is submitted, but the dialog closes in both cases.
test.each([
  ['Sam', 1],
  ['', 0],
])('the new value "%s" is handed on %i times', async (text, calls) => {
  const handleSubmit = vi.fn()
  const edit = { handleSubmit, validate: (value: string) => value !== '' }
  await renderInApp(
    <>
      <List items={[{ id: 'nickname', label: 'nickname', value: 'Max', edit }]} />
      <AlertPortal />
    </>,
  )
  // The edit button takes its name from the row's label; its icon is hidden from assistive
  // technology.
  const row = page.getByRole('button', { name: 'nickname' })
  await row.click()
  await page.getByPlaceholder('Max').fill(text)
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect.element(page.getByRole('alertdialog')).not.toBeInTheDocument()
  expect(handleSubmit.mock.calls).toEqual(Array.from({ length: calls }, () => [text]))

  // The old value serves only as a placeholder, so a reopened dialog starts with an empty input
  // and not with the last text typed.
  await row.click()
  await expect.element(page.getByPlaceholder('Max')).toHaveValue('')
})

// Neither item has a quantity yet. The press takes Milk from 0 to 1, and Tea is dropped from the
// selection because it stays at 0.
test('the buttons of a quantity name their row, and tell how many are wanted now', async () => {
  const onChange = vi.fn()
  const items = ['Tea', 'Milk'].map(id => ({
    id,
    label: id,
    control: { type: 'quantity' as const, props: { min: 0 } },
  }))
  await renderInApp(<List items={items} onChange={onChange} />)
  await page.getByRole('button', { name: 'Milk - +' }).click()
  expect(onChange).toHaveBeenCalledExactlyOnceWith([{ ...items[1], quantity: 1 }], 'Milk')
})

test('a quantity stays within its bounds and follows its caller', async () => {
  const onChange = vi.fn()
  const setter = (value: string, preventCallback = false) => (
    <QuantitySetter
      {...{ value, min: 1, max: 3, onChange, preventCallback }}
      itemName="Tea"
      increaseLabel="more"
      decreaseLabel="less"
      data-testid="tea"
    />
  )
  await renderInApp(setter('1'))
  const more = page.getByRole('button', { name: 'Tea - more' })
  const less = page.getByRole('button', { name: 'Tea - less' })
  // The quantity is already at its minimum of 1, so this press must report nothing. `force` skips
  // the checks that would otherwise wait for the button to become enabled.
  await less.click({ force: true })
  // Starting from 1, the first two presses give 2 and 3; the third meets the maximum and is
  // ignored, which leaves two calls in all.
  for (let press = 0; press < 3; press++) await more.click({ force: true })
  expect(onChange.mock.calls.map(([, detail]) => detail as unknown)).toEqual([
    { quantity: 2 },
    { quantity: 3 },
  ])
  await expect.element(more).toHaveAttribute('aria-disabled', 'true')
  await expect.element(page.getByTestId('tea-value')).toHaveTextContent('3')
})
