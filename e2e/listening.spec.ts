/*
 * Makes a request without a mouse, checking where the focus goes and what a screen reader would be
 * told. Listener moves by keyboard and waits for announcements, while RequestForm finds the parts
 * of the form. The long test is one journey, in which each step starts from the focus the previous
 * one left, so steps can't be reordered freely. The short one visits pages for users who aren't
 * signed in.
 */
import { attachPhoto } from './support/attachPhoto'
import { Listener } from './support/listener'
import { RequestForm } from './support/requestForm'
import { skipTutorial } from './support/skipTutorial'
import { expect, test } from './support/test'

test('a request is made and found again by keyboard and by ear', async ({ page }) => {
  const listener = new Listener(page)
  const form = new RequestForm(page)
  const { keyboard } = page
  await listener.start()
  await skipTutorial(page)
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.goto('/home')

  await listener.press(page.getByRole('link', { name: 'Requests' }))
  await expect(page.getByRole('main', { name: 'Requests' })).toBeFocused()
  await listener.hears('results')
  const row = page.getByRole('group', { name: 'Water under the sink in the tea kitchen' })
  await listener.press(row)
  await listener.press(page.getByRole('button', { name: 'Return to the previous page' }))
  // The focus returns to the row that was opened, so that the user goes on from there and not from
  // the top.
  await expect(row).toBeFocused()

  // The search field comes before the row in the tab order, hence the way backwards.
  await listener.tabBackTo(page.getByRole('searchbox'))
  await keyboard.type('submarine')
  await listener.hears('Your selection did not return any result.')
  await listener.tabBackTo(page.getByRole('button', { name: 'Request service' }))
  await keyboard.press('Enter')

  await listener.press(form.place('Forge').getByRole('button', { name: 'Navigate' }))
  await listener.hears('Displaying locations under: Forge')
  // The pressed button goes away with the old list of places, so the focus must have moved to
  // something visible in the new one.
  await expect(page.getByRole('main').locator(':focus')).toBeVisible()
  await listener.press(form.place('Floor 1').getByRole('button', { name: 'Navigate' }))
  await listener.press(form.place('North aisle').getByRole('button', { name: 'Select' }))

  await listener.tabTo(form.title)
  await keyboard.type('The tap drips')
  await listener.tabTo(form.description)
  await keyboard.type('Since Monday')
  await attachPhoto(page, 'tap.png')
  await listener.hears('tap.png')
  await listener.press(page.getByRole('button', { name: 'Delete tap.png' }))
  // The delete button disappears together with its photo; the focus must land on a control that
  // remains.
  await expect(page.getByRole('button', { name: 'Add photos' })).toBeFocused()
  await listener.press(form.next)
  await listener.press(form.submit)
  await expect(page.getByRole('main', { name: 'Thank You' })).toBeFocused()
})

test.describe('nobody', () => {
  test.use({ signedInAs: null })

  test('a button that waits for input says what is missing', async ({ page }) => {
    for (const [path, name] of [
      ['/access/login', 'Continue'],
      ['/access/trouble_logging_in', 'Submit'],
      ['/access/password_forgotten', 'Continue'],
    ] as const) {
      await page.goto(path)
      // The description is what a screen reader adds to the button's name. The pattern allows for
      // both 'Email' and 'Email address'.
      await expect(page.getByRole('button', { name })).toHaveAccessibleDescription(
        /^Email( address)? is required/,
      )
    }
  })
})
