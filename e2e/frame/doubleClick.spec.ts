import { RequestForm } from '../support/requestForm'
import { expect, test } from '../support/test'

test('a double click on “Next” leaves it to the user to send what the next page shows', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  await form.open()
  await form.choose('Café du quai')
  await form.describe({ title: 'The tab drips', description: 'Since Monday' })
  await form.next.click()
  await expect(form.submit).toBeVisible()
  await page.mouse.down({ clickCount: 2 })
  await page.mouse.up({ clickCount: 2 })

  await form.row('Title').getByRole('link').click()
  await form.title.fill('The tap drips')
  await form.next.click()
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  const [sent, ...others] = await gateway.callsOf('POST /v1/servicerequests')
  expect(sent!.body).toContain('The tap drips')
  expect(others).toEqual([])
})
