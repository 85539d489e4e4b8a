import type { Page } from '@playwright/test'
import { PEOPLE } from '../../gateway/data/accounts'
import { auditInvites } from '@/modules/Audits/mocks/bodies'
import { AuditStatus } from '@/modules/Audits/types/Audits'
import { AuditPages, FLOORS } from '../support/auditPages'
import { LoginPage } from '../support/loginPage'
import { expect, test } from '../support/test'

const ROUND = 'Daily cleaning round'
const ANSWERS = 'POST /v1/auditinvites'
const [round, fireSafety] = auditInvites as [(typeof auditInvites)[0], (typeof auditInvites)[0]]

test.use({ serviceWorkers: 'allow' })

const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm' }).click()

test('answers to audits that the office cancelled or removed hold up nothing, and can be deleted', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.answerOffline(ROUND)
  await audits.open('Fire safety walk')
  await audits.choice('emergency exits', 'Yes').check()
  await audits.openList()

  await gateway.changeAudit(round.id, AuditStatus.CANCELLED)
  await gateway.changeAudit(fireSafety.id)
  await audits.goOnline()
  await audits.sync()
  const waiting = audits.tile('Unsynchronised')
  await expect(waiting).toHaveCount(2)
  await waiting.filter({ hasText: 'Cancelled' }).getByText(ROUND).click()
  await expect(page.getByRole('alert').filter({ hasText: 'Something went wrong' })).toContainText('Cancelled')
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  await page.getByRole('button', { name: 'Delete' }).click()
  await confirm(page)
  await expect(page.getByText(`${ROUND}: Cancelled`)).toBeVisible()

  await page.getByRole('button', { name: 'Back to the Audit list' }).click()
  await audits.tile('Fire safety walk').getByText('Fire safety walk').click()
  await expect(page.getByText('The audit you are trying to access doesn’t exist')).toBeVisible()
  await expect(audits.choice('emergency exits', 'Yes')).toBeChecked()
  await page.getByRole('button', { name: 'Delete' }).click()
  await confirm(page)
  await page.getByRole('button', { name: 'Back to the Audit list' }).click()
  await audits.expectAllSent()
})

test('an answer that waits is still given after the session has ended, and goes out then', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.answerOffline(ROUND)
  await audits.openList()
  await audits.goOnline()
  await gateway.addFault({ call: ANSWERS, status: 401, times: 2 })
  await gateway.addFault({ call: 'POST /v2/oauth/token', status: 400, times: 1 })
  await audits.synchronise.click()
  await expect(page).toHaveURL('/access/login')
  await new LoginPage(page).signIn(PEOPLE.employee.email)
  await expect(audits.tile('Unsynchronised')).toContainText('Completed')
  await audits.sync()
  await expect(audits.tile('Unsynchronised')).toHaveCount(0)
})

test('a correction waits for the user, and the refused answer for the correction', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.answerOffline(ROUND)
  await audits.sendRefusedAnswer(gateway)

  await audits.tile('Unsynchronised').getByText(ROUND).click()
  await audits.question(FLOORS).getByLabel('Description').fill('Wet by the door')
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await audits.sync()
  await expect(audits.tile('Unsynchronised')).toContainText('Open')
  await audits.tile('Unsynchronised').getByText(ROUND).click()
  await expect(audits.question(FLOORS).getByLabel('Description')).toHaveValue('Wet by the door')
  await audits.submit.click()
  await audits.expectThanks()
  const sent = await gateway.callsOf(ANSWERS)
  expect(sent.map(({ body }) => body.includes('Wet by the door'))).toEqual([false, true])
})

test('a failed answer says so in view of who is at the end of a long audit, each time', async ({
  page,
  gateway,
}) => {
  await page.setViewportSize({ width: 390, height: 844 })
  const audits = new AuditPages(page)
  await audits.open('Complete inspection')
  const notice = page.getByRole('alert').filter({ hasText: 'Something went wrong' })
  await gateway.addFault({ call: ANSWERS, status: 400, times: 2 })
  await page.getByTestId('card').nth(50).scrollIntoViewIfNeeded()
  await audits.submit.click()
  await expect(notice).toBeInViewport({ ratio: 1 })
  // Screen readers only announce a new alert.
  await notice.evaluate(element => element.setAttribute('data-heard', ''))
  await audits.submit.click()
  await expect(page.locator('[role=alert]:not([data-heard])')).toBeInViewport({ ratio: 1 })
  await expect(page.getByTestId('card').nth(50)).toBeInViewport()
})

test('who loses the connection while an answer is on its way sees that it has failed', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.prepare()
  await audits.open(ROUND)
  await gateway.addFault({ call: ANSWERS, delay: 3000, drop: true })
  await audits.answer()
  await expect.poll(() => gateway.callsOf(ANSWERS)).toHaveLength(1)
  await audits.goOffline()
  const lost = page.getByText('Network connection lost')
  await expect(lost).toBeVisible()
  const failure = page.getByRole('alert').filter({ hasText: 'Something went wrong' })
  await failure.getByRole('button', { name: 'close' }).click({ timeout: 30_000 })
  await expect(failure).toBeHidden()
  await expect(lost).toBeVisible()
})

test('who was thanked for the answer to a new audit hears that it was refused, and gets back to it', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.createOffline('Forge, cellar')
  await audits.goOnline()
  const call = 'POST /v1/auditinvites/auditinvitewithresponse'
  await gateway.addFault({ call, status: 400, delay: 1000, times: 1 })
  await audits.answer()
  await audits.expectThanks()
  await page.getByRole('button', { name: 'Back to the Audit list' }).click()
  await page.getByRole('button', { name: 'Audit Details' }).click()
  await expect(page.getByRole('alert')).toContainText('Something went wrong')
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  await audits.submit.click()
  await page.getByRole('button', { name: 'Back to the Audit list' }).click()
  await audits.expectAllSent()
  expect(await gateway.callsOf(call)).toHaveLength(2)
})

test('a notice that names an audit goes with its user, that of a lost connection stays', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.prepare()
  await audits.open(ROUND)
  await gateway.addFault({ call: ANSWERS, status: 400, delay: 1000 })
  await audits.answer()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  const notice = page.getByRole('status').getByText(ROUND)
  await expect(notice).toBeVisible()
  await page.getByRole('link', { name: 'Account' }).click()
  await audits.goOffline()
  const lost = page.getByText('Network connection lost')
  await expect(lost).toBeVisible()
  await page.getByRole('button', { name: 'Log out' }).click()
  await confirm(page)
  await expect(page).toHaveURL('/access/login')
  await expect(notice).toBeHidden()
  await expect(lost).toBeVisible()
})
