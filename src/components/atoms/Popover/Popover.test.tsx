/*
 * Checks that an open Popover reports presses outside its panel and ignores those inside. The mock
 * is shared, so it is reset before each render.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Button } from '@/components/atoms/Button/Button'
import { Popover } from './Popover'

const onClickOutside = vi.fn()
const press = (name: string) => page.getByRole('button', { name }).click()

beforeEach(async () => {
  onClickOutside.mockReset()
  // isOpen stays true whatever onClickOutside does, so one panel can count several presses. The
  // padding leaves room for the panel above its anchor.
  await render(
    <div style={{ paddingTop: 200 }}>
      <Popover isOpen content={<Button>Inside</Button>} onClickOutside={onClickOutside}>
        The bell
      </Popover>
      <Button>Outside</Button>
      <p>Some text</p>
    </div>,
  )
})

test('a press outside the panel is told, also one on a button and after one inside', async () => {
  await press('Inside')
  expect(onClickOutside).not.toHaveBeenCalled()
  await press('Outside')
  expect(onClickOutside).toHaveBeenCalledTimes(1)
  await page.getByText('Some text').click()
  expect(onClickOutside).toHaveBeenCalledTimes(2)
})
