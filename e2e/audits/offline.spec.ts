import { AuditPages, FLOORS } from '../support/auditPages'
import { expect, test } from '../support/test'

const ROUND = 'Daily cleaning round'
const ANSWERS = 'POST /v1/auditinvites'
const CREATION = 'POST /v1/auditinvites/auditinvite'
const WITH_ANSWER = 'POST /v1/auditinvites/auditinvitewithresponse'

test.use({ serviceWorkers: 'allow' })

test('an audit answered in a cellar outlives a reload and a closed app, and arrives once', async ({
  page,
  context,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.prepare()
  await audits.goOffline()
  await audits.open(ROUND)
  await audits.choice(FLOORS, 'Yes').check()
  await audits.question(FLOORS).getByLabel('Description').fill('Wet by the door')
  await audits.attach(FLOORS, 'door.png')
  await page.reload()
  await audits.choice('What has run out', 'Soap').check()
  await page.close()

  const nextDay = await context.newPage()
  const later = new AuditPages(nextDay)
  await later.open(ROUND)
  await expect(later.choice(FLOORS, 'Yes')).toBeChecked()
  await expect(later.question(FLOORS).getByLabel('Description')).toHaveValue('Wet by the door')
  await expect(later.question(FLOORS).getByText('door.png')).toBeVisible()
  await expect(later.choice('What has run out', 'Soap')).toBeChecked()
  await later.question('How clean').locator('label', { hasText: '4 Stars' }).click()
  await later.submit.click()
  await later.expectThanks()

  await later.openList()
  await expect(later.tile('Unsynchronised')).toContainText('Completed')
  await later.tile('Unsynchronised').getByText(ROUND).click()
  await expect(nextDay.getByText('Completed since')).toBeVisible()
  await expect(nextDay.getByRole('button', { name: 'Delete' })).toHaveCount(0)
  await nextDay.goBack()
  await nextDay.reload()
  await expect(later.synchronise).toBeDisabled()
  await later.goOnline()
  await later.sync()
  await later.expectAllSent()

  await later.goOffline()
  await later.tile('Completed').filter({ hasText: 'Écluse' }).click()
  await nextDay.getByRole('button', { name: 'door.png' }).click()
  await expect(nextDay.getByText('You need to be online to see this attachment')).toBeVisible()

  const [sent, ...others] = await gateway.callsOf(ANSWERS)
  expect(others).toEqual([])
  expect(JSON.parse(sent!.body)).toMatchObject({
    responses: [
      { response: 'Yes', additionalComment: 'Wet by the door', attachments: [{ name: 'door.png' }] },
      { response: '["Soap"]' },
      { response: '4' },
      {},
      {},
    ],
  })
})

test('an audit begun in a cellar is gone on with while another tab sends it', async ({
  page,
  context,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.createOffline('Forge, cellar')
  await audits.choice(FLOORS, 'No').check()

  const otherTab = await context.newPage()
  const others = new AuditPages(otherTab)
  await others.openList()
  await expect(others.tile('Unsynchronised')).toContainText('Forge, cellar')
  await others.goOnline()
  await others.sync()
  await otherTab.close()

  await audits.question('Who did you meet').getByRole('textbox').fill('Nobody')
  await page.reload()
  await expect(audits.choice(FLOORS, 'No')).toBeChecked()
  await expect(audits.question('Who did you meet').getByRole('textbox')).toHaveValue('Nobody')
  await audits.submit.click()
  await audits.expectThanks()
  expect(await gateway.callsOf('POST /v1/auditinvites/auditinvite')).toHaveLength(1)
  expect(await gateway.callsOf(ANSWERS)).toHaveLength(1)
})

test('what was created, moved and cancelled offline is so on the server', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.createOffline('Forge, cellar')
  await audits.answer()
  await audits.expectThanks()

  await audits.openList()
  await audits.tile('Fire safety walk').getByRole('button').click()
  await page.getByRole('button', { name: 'Cancel', exact: true }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(audits.tile('Fire safety walk')).toContainText('Cancelled')
  await expect(audits.tile('Fire safety walk')).toContainText('Unsynchronised')

  await audits.goOnline()
  // The connection breaks after the server has stored the new audit, but before it has responded.
  await gateway.addFault({ call: WITH_ANSWER, drop: 'afterwards', times: 1 })
  await audits.syncInVain()
  await expect(audits.tile('Unsynchronised').first()).toBeVisible()
  await page.reload()
  await audits.sync()
  await expect(audits.tile('Unsynchronised')).toHaveCount(0)
  await expect(audits.tile('Forge, cellar').filter({ hasText: 'Completed' })).toHaveCount(1)
  await expect(audits.tile('Fire safety walk')).toContainText('Cancelled')
  expect(await gateway.callsOf(WITH_ANSWER)).toHaveLength(1)
})

test('what the server refuses stays, and holds up nothing else', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.prepare()
  await audits.goOffline()
  for (const location of ['Forge, cellar', 'Café du quai']) await audits.create(location)
  await audits.openList()
  await expect(audits.tile('Unsynchronised')).toHaveCount(2)

  await audits.goOnline()
  await gateway.addFault({ call: 'POST /v1/auditinvites/auditinvite', status: 400, times: 1 })
  await audits.synchronise.click()
  const notice = page.getByRole('status').filter({ hasText: 'Synchronization failed' })
  await expect(audits.tile('Unsynchronised')).toHaveCount(1)
  await notice.getByRole('button', { name: 'Retry' }).click()
  await page.getByText('Data synchronised successfully').click()
  await audits.expectAllSent()
})

test('an answer that the server refuses comes back to be corrected', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.prepare()
  await audits.goOffline()
  await audits.open(ROUND)
  await audits.attach(FLOORS, 'door.png')
  await audits.answer()
  await audits.expectThanks()
  await audits.sendRefusedAnswer(gateway)
  await expect(audits.tile('Unsynchronised')).toContainText('Open')

  await audits.tile('Unsynchronised').getByText(ROUND).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  await audits.choice(FLOORS, 'No').check()
  await page.reload()
  await expect(audits.choice(FLOORS, 'No')).toBeChecked()
  await expect(audits.question(FLOORS).getByText('door.png')).toBeVisible()
  await audits.submit.click()
  await audits.expectThanks()
  await audits.openList()
  await audits.sync()
  await expect(audits.tile('Unsynchronised')).toHaveCount(0)
  const sent = await gateway.callsOf(ANSWERS)
  expect(sent).toHaveLength(2)
  expect(JSON.parse(sent[1]!.body)).toMatchObject({
    responses: [{ response: 'No', attachments: [{ name: 'door.png' }] }, {}, {}, {}, {}],
  })
})

test('a phone that counts as connected while nothing gets through works from what it has', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.prepare()
  for (const call of ['GET /v1/auditinvites', 'GET /v1/auditinvites/*'])
    await gateway.addFault({ call, delay: 100_000 })
  await audits.open(ROUND)
  await expect(audits.choice(FLOORS, 'Yes')).toBeVisible()
  await audits.choice(FLOORS, 'Yes').check()
  await gateway.addFault({ call: 'POST /v1/auditinvites', delay: 100_000 })
  await audits.submit.click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()

  await gateway.clearFaults()
  await audits.submit.click()
  await audits.expectThanks()
})

test('a first visit where nothing gets through offers to ask again', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await gateway.addFault({ call: 'GET /v1/auditinvites', delay: 100_000 })
  await page.goto('/audits')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await gateway.clearFaults()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(audits.tile(ROUND).first()).toBeVisible()
})

test('an audit goes on though the session runs out where nothing gets through', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.prepare()
  await audits.open(ROUND)
  await audits.choice('What has run out', 'Soap').check()
  await gateway.addFault({ call: 'POST /v2/oauth/token', delay: 100_000 })
  await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))
  await page.reload()
  await expect(audits.choice('What has run out', 'Soap')).toBeChecked()
  await audits.choice(FLOORS, 'Yes').check()

  await gateway.clearFaults()
  await page.reload()
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  await audits.submit.click()
  await audits.expectThanks()
})

test('without a connection nobody begins what the device can’t show', async ({ page }) => {
  const audits = new AuditPages(page)
  await audits.openList()
  await page.waitForFunction(() => navigator.serviceWorker.controller)
  await audits.goOffline()
  await audits.tile(ROUND).first().getByText(ROUND).click()
  await expect(page.getByText('It appears to be your first time')).toBeVisible()
  await expect(page).toHaveURL('/audits')
})

test('a new audit that is on its way is created once, also after a reload and by the queue', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.prepare()
  await page.getByRole('button', { name: 'Create New' }).click()
  await audits.select('Location *', 'Forge, cellar')
  await audits.select('Stream *', 'Cleaning')
  await audits.select('Audit *', ROUND)
  // The server creates the audit at once, but its answer doesn't come.
  await page.route('**/auditinvites/auditinvite?*', route => void route.fetch())
  await audits.submit.click()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await page.getByRole('button', { name: 'Create New' }).click()
  await expect(page.getByText('Loading...')).toBeVisible()
  await expect.poll(() => gateway.callsOf(CREATION)).toHaveLength(1)

  await page.reload()
  await expect(page.getByRole('combobox', { name: 'Location *' })).toHaveValue('Forge, cellar')
  await audits.goOffline()
  await audits.submit.click()
  await expect(page.getByRole('heading', { name: ROUND })).toBeVisible()
  await audits.goOnline()
  await audits.openList()
  await audits.sync()
  await expect(audits.tile(ROUND).filter({ hasText: 'Forge, cellar' })).toHaveCount(1)
  expect(await gateway.callsOf(CREATION)).toHaveLength(1)
})
