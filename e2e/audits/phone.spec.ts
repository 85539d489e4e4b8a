import { AuditPages } from '../support/auditPages'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'

const UNSYNCHRONISED = 148621353
const OVERDUE = 148621354

test('a phone reminds of what is not sent, and sends it when the client is opened again', async ({
  page,
  gateway,
}) => {
  const phone = new Phone(page)
  await phone.install()
  const audits = new AuditPages(page)
  await audits.openList()
  await phone.send('resume', null)
  await page.getByText('Sync success').click()
  await phone.send('pause', null)
  const scheduled = () => phone.callsOf('LocalNotifications.schedule')
  await expect.poll(scheduled).toEqual([
    {
      notifications: [
        expect.objectContaining({
          id: OVERDUE,
          schedule: { repeats: true, every: 'day' },
          isExactNotification: false,
        }),
      ],
    },
  ])

  await phone.send('networkStatusChange', { connected: false })
  await audits.tile('Fire safety walk').getByRole('button').click()
  await page.getByRole('button', { name: 'Cancel', exact: true }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(audits.tile('Fire safety walk')).toContainText('Unsynchronised')
  await phone.send('pause', null)
  await expect.poll(async () => JSON.stringify(await scheduled())).toContain(String(UNSYNCHRONISED))

  await phone.send('networkStatusChange', { connected: true })
  await phone.send('resume', null)
  await expect(audits.tile('Unsynchronised')).toHaveCount(0)
  expect(await gateway.callsOf('PATCH /v1/auditinvites/*')).toHaveLength(1)
  await phone.send('pause', null)
  await expect
    .poll(async () => JSON.stringify(await phone.callsOf('LocalNotifications.cancel')))
    .toContain(String(UNSYNCHRONISED))
})

test('a synchronisation takes nothing from the user who types meanwhile', async ({ page, gateway }) => {
  const phone = new Phone(page)
  await phone.install()
  const audits = new AuditPages(page)
  await audits.open('Daily cleaning round')
  const name = audits.question('Who did you meet').getByRole('textbox')
  await name.pressSequentially('No')
  await gateway.addFault({ call: 'GET /v1/auditinvites/*', delay: 500 })
  await phone.send('resume', null)
  await name.pressSequentially('ah')
  await page.getByText('Sync success').waitFor()
  await name.pressSequentially(' Berger')
  await expect(name).toHaveValue('Noah Berger')

  await gateway.clearFaults()
  await gateway.addFault({ call: 'GET /v1/auditinvites/*', status: 500 })
  await phone.send('resume', null)
  await expect(name).toBeFocused()
})
