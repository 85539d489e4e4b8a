/*
 * Puts audits through answering, creating, moving and cancelling, above all while calls fail, lag
 * or lose their reply. `AuditPages` does the handling of the screens, `gateway` injects the faults
 * and counts the calls. Several tests rely on drafts that outlast a reload and are shared by the
 * pages of one browser context. A fault is added after the calls it should spare and before the
 * one it should meet, so the order of these lines is part of each test.
 */
import type { Page } from '@playwright/test'
import { auditInvites, toSurvey } from '@/modules/Audits/mocks/bodies'
import { AuditStatus, type AuditSurvey } from '@/modules/Audits/types/Audits'
import { AuditPages, FLOORS } from '../support/auditPages'
import { Listener } from '../support/listener'
import { expect, test } from '../support/test'

const ROUND = 'Daily cleaning round'
const ANSWERS = 'POST /v1/auditinvites'
const CREATION = 'POST /v1/auditinvites/auditinvite'

/** Presses the button as soon as the page has it. */
const submitAtFirstSight = (page: Page) =>
  page.addInitScript(() => {
    // Init scripts run in each new document before the page's own scripts, so the observer is
    // there before the first button is.
    const observer = new MutationObserver(() => {
      // `innerText` is the text as rendered, so a button that shows none, for example while
      // loading, isn't taken for this one.
      const submit = [...document.querySelectorAll('button')].find(button => button.innerText === 'Submit')
      if (!submit) return
      // Stops first, because the changes that the click causes would otherwise call this again and
      // press twice.
      observer.disconnect()
      submit.click()
    })
    // Watches the document itself, since there may be no body yet when this runs.
    observer.observe(document, { childList: true, subtree: true })
  })

for (const status of [400, 500])
  test(`an answer that the server meets with ${status} keeps its form and goes out again`, async ({
    page,
    gateway,
  }) => {
    const audits = new AuditPages(page)
    await gateway.addFault({ call: ANSWERS, times: 1, status })
    await audits.open(ROUND)
    await audits.answer()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    // Clears the page's memory, so the choice checked below has to come from a stored draft.
    await page.reload()
    await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
    await audits.submit.click()
    await audits.expectThanks()

    await page.getByRole('button', { name: 'Back to the Audit list' }).click()
    await expect(audits.tile('Completed').filter({ hasText: 'Écluse, ground floor' })).toBeVisible()
  })

test('an answer whose word of thanks gets lost has arrived all the same', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  // With 'afterwards' the server has dealt with the answer before the connection is cut, so only
  // the reply is lost.
  await gateway.addFault({ call: ANSWERS, times: 1, drop: 'afterwards' })
  await audits.open(ROUND)
  await audits.answer()
  await expect(page.getByText('Completed since')).toBeVisible()
  await expect(page.getByText('Something went wrong')).toHaveCount(0)
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  // The page has to find out by other means that the answer arrived: sending it again would make
  // two calls.
  expect(await gateway.callsOf(ANSWERS)).toHaveLength(1)
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await expect(audits.tile(ROUND).first()).toBeVisible()
  await expect(audits.tile('Unsynchronised')).toHaveCount(0)
})

test('an answer that fails after the user has left and opened the audit again says so', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.open(ROUND)
  // The two seconds cover leaving and opening the audit again, so that the failure meets a newly
  // opened form and not the one that sent the answer.
  await gateway.addFault({ call: ANSWERS, delay: 2000, status: 500, times: 1 })
  await audits.answer()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await audits.tile(ROUND).first().getByText(ROUND).click()
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  await expect(page.getByText('Something went wrong')).toBeVisible()
})

test('an answer takes no changes while it is on its way, and takes them again if it fails', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.open(ROUND)
  await gateway.addFault({ call: ANSWERS, delay: 2000, status: 500, times: 1 })
  await audits.answer()
  await expect(page.locator('[inert]').getByText(FLOORS)).toBeVisible()
  // `force` is needed to try at all, because the part that holds the question is inert. The
  // attempt must leave “Yes” checked.
  await audits.choice(FLOORS, 'No').click({ force: true })
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  // `check` fails if the choice doesn't end up checked, which makes it the proof that the form
  // takes input again.
  await audits.choice(FLOORS, 'No').check()
})

test('an incomplete audit says what is missing, and sends nothing', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.open('Fire safety walk')
  await audits.submit.click()
  // Looks at the accessible description, so that the error counts only if it is tied to its group
  // and not merely visible nearby.
  await expect(page.getByRole('group', { name: 'emergency exits' })).toHaveAccessibleDescription(
    /is required/,
  )
  await audits.choice('emergency exits', 'Yes').check()
  // This “No” makes a description necessary, so the audit is still incomplete although both
  // questions have a choice.
  await audits.choice('extinguisher', 'No').check()
  await audits.submit.click()
  await expect(page.getByText('Not all questions have been fully answered')).toBeVisible()
  await expect(page.getByText('Description is required')).toBeVisible()
  await audits.question('extinguisher').getByLabel('Description').fill('The seal is broken')
  await audits.submit.click()
  await audits.expectThanks()
  // Covers all three presses of “Submit”: the two incomplete attempts must not have called the
  // server.
  expect(await gateway.callsOf(ANSWERS)).toHaveLength(1)
})

test('an audit that is sent before all its questions are drawn lacks none of them', async ({
  page,
  gateway,
}) => {
  // The 36 hexadecimal digits and hyphens are the length of a UUID, so the list passes by and only
  // calls with an id are caught.
  await page.route(/auditinvites\/[\da-f-]{36}/, async route => {
    const response = await route.fetch()
    const survey = (await response.json()) as AuditSurvey
    // Makes a question near the end required, one that is not yet drawn when “Submit” is pressed
    // at first sight. The real answer is fetched and changed only here.
    survey.questions.at(-2)!.isRequired = true
    await route.fulfill({ response, json: survey })
  })
  await submitAtFirstSight(page)
  await new AuditPages(page).open('Complete inspection')
  await expect(page.getByText('Not all questions have been fully answered')).toBeVisible()
  expect(await gateway.callsOf(ANSWERS)).toEqual([])
})

test('an audit that is sent before the photos of an earlier visit are read lacks none of them', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.open(ROUND)
  await audits.choice(FLOORS, 'Yes').check()
  await audits.attach(FLOORS, 'door.png')
  await audits.attach('next shift', 'note.png')
  // Registered after the first visit, so that it takes effect at the reload and not while the
  // photos are being attached.
  await submitAtFirstSight(page)
  await page.reload()
  await audits.expectThanks()
  const [answer] = await gateway.callsOf(ANSWERS)
  // The names are looked for in the raw body, so it doesn't matter which response a photo belongs
  // to.
  for (const name of ['door.png', 'note.png']) expect(answer!.body).toContain(name)
})

test('“Enter” in a field does not send a half-finished audit', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.open(ROUND)
  await audits.choice(FLOORS, 'Yes').press('Enter')
  await audits.choice(FLOORS, 'Yes').check()
  const person = audits.question('Who did you meet').getByRole('textbox')
  await person.fill('Nobody')
  await person.press('Enter')
  // That this field can still be filled shows that the form is open and was not sent by the keys
  // before.
  await audits.question('next shift').getByRole('textbox').fill('Call me')
  expect(await gateway.callsOf(ANSWERS)).toEqual([])
  // On the button itself “Enter” does send, so the key is not simply blocked.
  await audits.submit.press('Enter')
  await audits.expectThanks()
})

test('whose answer comes after that of a colleague hears of it, and keeps it until letting it go', async ({
  page,
  context,
}) => {
  const audits = new AuditPages(page)
  // Opened before the colleague answers, so this page still holds the audit as an open one.
  await audits.open(ROUND)
  const colleague = new AuditPages(await context.newPage())
  await colleague.open(ROUND)
  await colleague.answer()
  await colleague.expectThanks()

  await audits.choice(FLOORS, 'No').check()
  await audits.submit.click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await page.reload()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(page.getByText('Completed since')).toBeVisible()
  // After the reload both are on screen: the news that the audit is completed, and the user's own
  // “No” that was never accepted.
  await expect(audits.choice(FLOORS, 'No')).toBeChecked()
  await page.getByRole('button', { name: 'Delete' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  // With the own answer deleted, the “Yes” of the colleague takes its place.
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  await expect(page.getByText('Something went wrong')).toHaveCount(0)
})

test('two tabs on one audit fill in one answer', async ({ page, context, gateway }) => {
  const audits = new AuditPages(page)
  await audits.open(ROUND)
  // A page of the same context shares the browser storage, which is what lets the two tabs work on
  // one draft.
  const otherTab = await context.newPage()
  const others = new AuditPages(otherTab)
  await others.open(ROUND)
  await others.attach(FLOORS, 'door.png')
  // Each change is awaited in the other tab before the next one is made, so that neither tab works
  // from an outdated draft.
  await expect(audits.question(FLOORS).getByText('door.png')).toBeVisible()
  await audits.choice(FLOORS, 'No').check()
  await expect(others.choice(FLOORS, 'No')).toBeChecked()
  await otherTab.reload()
  await expect(others.choice(FLOORS, 'No')).toBeChecked()
  await others.submit.click()
  await others.expectThanks()
  const [sent] = await gateway.callsOf(ANSWERS)
  // `toMatchObject` wants arrays of equal length but accepts any content for `{}`: five responses,
  // of which only the first is examined.
  expect(JSON.parse(sent!.body)).toMatchObject({
    responses: [{ response: 'No', attachments: [{ name: 'door.png' }] }, {}, {}, {}, {}],
  })
})

test('questions that change while they are answered wait for the user', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.openList()
  await audits.sync()
  const invite = auditInvites[0]!
  const survey = toSurvey(invite)
  // The ids stay the same and only the texts change, which is why the “No” can be carried over to
  // the new questions.
  const questions = survey.questions.map(question => ({ ...question, text: `${question.text} (new)` }))
  const call = `GET /v1/auditinvites/${invite.id}`
  // Eight seconds give the user time to begin with the stored questions before the changed ones
  // come in.
  await gateway.addFault({ call, delay: 8000, status: 200, body: { ...survey, questions } })
  await audits.open(ROUND)
  await audits.choice(FLOORS, 'No').check()
  await expect(page.getByText('The “questions” have been modified')).toBeVisible()
  // The new texts have arrived by now but are held back until the user asks for them.
  await expect(page.getByText('(new)')).toHaveCount(0)
  await page.getByRole('button', { name: 'Reload' }).click()
  await expect(page.getByText('(new)').first()).toBeVisible()
  await expect(audits.choice(FLOORS, 'No')).toBeChecked()
  await audits.submit.click()
  await audits.expectThanks()
})

test('who has begun an audit keeps its questions until they press “Reload”, also after leaving it', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.open(ROUND)
  await audits.choice(FLOORS, 'No').check()
  const invite = auditInvites[0]!
  const survey = toSurvey(invite)
  // Replaces the id along with the text, so this is another question and not a new wording of the
  // old one.
  const replacement = { id: 'bin', text: 'Is the bin empty?' }
  const questions = survey.questions.map(question =>
    question.text.startsWith(FLOORS) ? { ...question, ...replacement } : question,
  )
  const body = { ...survey, questions }
  await gateway.addFault({ call: `GET /v1/auditinvites/${invite.id}`, status: 200, body })
  await audits.open(ROUND)
  await expect(page.getByText('The “questions” have been modified')).toBeVisible()
  // The server no longer has this question, yet it stays with its answer, even though the audit
  // was opened anew.
  await expect(audits.choice(FLOORS, 'No')).toBeChecked()

  await page.getByRole('button', { name: 'Reload' }).click()
  await expect(audits.question('Is the bin empty?')).toBeVisible()
  await audits.open(ROUND)
  await expect(audits.question('Is the bin empty?')).toBeVisible()
  // The server still sends the changed questions, but they are the accepted ones now, so there is
  // nothing left to announce.
  await expect(page.getByText('The “questions” have been modified')).toHaveCount(0)
})

test('a completed audit shows its answers, to read only', async ({ page }) => {
  const audits = new AuditPages(page)
  await audits.openList()
  await audits.tile('Completed').getByText(ROUND).click()
  await expect(page.getByText('Completed since')).toBeVisible()
  await expect(audits.choice('What has run out', 'Paper towels')).toBeChecked()
  // One name begins with the other and holds a comma, so comparing by beginning or splitting the
  // answer at commas would tick the wrong choice.
  await expect(audits.choice('What has run out', 'Paper towels, folded')).not.toBeChecked()
  await expect(audits.choice(FLOORS, 'Yes')).toBeDisabled()
  await expect(audits.submit).toHaveCount(0)
})

test('a joint audit is created once, though the word of it gets lost, and opens to be answered', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.openList()
  await page.getByRole('button', { name: 'Create New' }).click()
  await audits.submit.click()
  for (const field of ['Location', 'Stream', 'Attached Audit'])
    await expect(page.getByText(`${field} is required`)).toBeVisible()

  await audits.select('Location *', 'Forge, cellar')
  // The asset belongs to the first location. Choosing another location below has to drop it, hence
  // the empty `assetId` in the body.
  await audits.select('Asset', 'Boiler')
  await audits.select('Location *', 'Écluse')
  await audits.select('Stream *', 'Safety')
  await audits.select('Audit *', 'Fire safety walk')
  await page.getByLabel('Is joint audit?').check()
  // The complaint about the participants must wait until “Submit” has been pressed with the field
  // empty.
  await expect(page.getByText('Joint Audit Participants')).toHaveCount(0)
  await audits.submit.click()
  await expect(page.getByText('Joint Audit Participants')).toBeVisible()
  await page.getByLabel('Who was present?').fill('Noah and Lina')
  // The audit gets created, but the page never hears of it and reports a failure.
  await gateway.addFault({ call: CREATION, drop: 'afterwards', times: 1 })
  await audits.submit.click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await audits.submit.click()
  await expect(page.getByText('Audit created')).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Fire safety walk' })).toBeVisible()
  const [call, ...others] = await gateway.callsOf(CREATION)
  // The second press has to lead to the audit that exists already, without a second creation.
  expect(others).toEqual([])
  expect(JSON.parse(call!.body)).toMatchObject({
    assetId: '',
    isJointAudit: true,
    jointAuditParticipants: 'Noah and Lina',
  })
  // Going back from the new audit skips the form, which could otherwise create another one.
  await page.goBack()
  await expect(page).toHaveURL('/audits')
})

test('a creation that fails after the user has left it says so, and is there for another try', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.openList()
  await page.getByRole('button', { name: 'Create New' }).click()
  await audits.select('Location *', 'Écluse')
  await audits.select('Stream *', 'Cleaning')
  await audits.select('Audit *', ROUND)
  // The second of delay is for going back to the list, where the failure then has to be reported.
  await gateway.addFault({ call: CREATION, delay: 1000, status: 500, times: 1 })
  await audits.submit.click()
  await page.goBack()
  await page.getByText('Something went wrong').click()
  await page.getByRole('button', { name: 'Create New' }).click()
  // Nothing is selected again: the three choices of the failed attempt have to be in the form
  // still.
  await audits.submit.click()
  await expect(page.getByRole('heading', { name: ROUND })).toBeVisible()
})

test('who cancels an audit goes on at the next one, once the list is there again', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  const listener = new Listener(page)
  // This code loads after the first screen.
  const focusKeeper = page.waitForResponse(/keepFocusNearby/)
  // The wait for the response starts before the navigation, because it sees only what arrives
  // after it was set up.
  await audits.openList()
  await focusKeeper
  const [cancelled, next] = [ROUND, 'Fire safety walk'].map(name => page.getByRole('group', { name }))
  await listener.press(cancelled!.getByRole('button', { name: 'more actions' }))
  await listener.press(page.getByRole('button', { name: 'Cancel' }))
  // Slows the list down after the cancellation, so the focus has to hold out until the tiles are
  // back. Without a status the call is merely late.
  await gateway.addFault({ call: 'GET /v1/auditinvites', delay: 500 })
  await listener.press(page.getByRole('button', { name: 'Confirm' }))
  await expect(audits.tile(ROUND).last()).toContainText('Cancelled')
  // The cancelled audit's controls had the focus; it must land on the neighbour and not fall back
  // to the top of the page.
  await expect(next!).toBeFocused()
})

test('an audit moves to another place', async ({ page }) => {
  const audits = new AuditPages(page)
  await audits.openList()
  await audits.tile('Kitchen hygiene').first().getByText('Kitchen hygiene').click()
  await expect(page.getByRole('heading', { name: 'Kitchen hygiene' })).toBeVisible()
  // Turns the address of the audit into that of its update form, with the same id.
  await page.goto(page.url().replace('/audits/', '/audits/update/'))
  // There is nothing to send as long as the location is the old one.
  await expect(audits.submit).toBeDisabled()
  await audits.select('Location *', 'Forge, cellar')
  await audits.submit.click()
  await expect(page.getByText('Location changed')).toBeVisible()
  await expect(audits.tile('Kitchen hygiene').first()).toContainText('Forge, cellar')
})

test('what is no audit any more, can’t be shown or did not come says so', async ({ page, gateway }) => {
  const cancelled = auditInvites.find(({ state }) => state === AuditStatus.CANCELLED)!
  await page.goto(`/audits/${cancelled.id}`)
  await expect(page.getByText(`${cancelled.auditName}: Cancelled`)).toBeVisible()
  // A word where the id belongs, which names no audit.
  await page.goto('/audits/locations')
  await expect(page.getByText('The audit you are trying to access doesn’t exist.')).toBeVisible()

  const audits = new AuditPages(page)
  await audits.openList()
  await audits.tile('Sound level').getByText('Sound level').click()
  await expect(page.getByText('content that the application does not support yet')).toBeVisible()

  await page.getByRole('button', { name: 'Back to the Audit list' }).click()
  await expect(audits.tile(ROUND).first()).toBeVisible()

  await gateway.addFault({ call: 'GET /v1/auditinvites', status: 500, times: 1 })
  await page.reload()
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(audits.tile(ROUND).first()).toBeVisible()
})

test('a stored list says that it may be old where the server fails', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.openList()
  await audits.sync()
  // Has no limit of times, so after the reload the list can only come from storage. The failure
  // lasts until `clearFaults`.
  await gateway.addFault({ call: 'GET /v1/auditinvites', status: 500 })
  await page.reload()
  await expect(audits.tile(ROUND).first()).toBeVisible()
  const notice = page.getByText('Something went wrong, data not loaded')
  await expect(notice).toBeVisible()
  await gateway.clearFaults()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(notice).toHaveCount(0)
  await expect(audits.tile(ROUND).first()).toBeVisible()
})

test('a photo that is still being made ready belongs to the draft, and to the answer', async ({
  page,
  gateway,
}) => {
  await page.addInitScript(() => {
    // Makes reading a photo last two seconds longer. The class extends the original reader, since
    // the name is looked up before the assignment, and the arrow function keeps `this` and `super`
    // usable inside the timer.
    window.FileReader = class extends FileReader {
      override readAsDataURL(file: Blob) {
        setTimeout(() => super.readAsDataURL(file), 2000)
      }
    }
  })
  const audits = new AuditPages(page)
  // Returns as soon as the file is handed over, without waiting for the photo to be listed.
  const choosePhoto = (name: string) =>
    audits
      .question(FLOORS)
      .getByTestId('file-input')
      .setInputFiles({ name, mimeType: 'image/png', buffer: Buffer.from(name) })
  await audits.open(ROUND)
  await audits.choice(FLOORS, 'Yes').check()
  await choosePhoto('door.png')
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await expect(audits.tile(ROUND).first()).toBeVisible()
  // Longer than the two seconds of the reader, so the photo becomes ready while its form is
  // closed.
  await page.waitForTimeout(3000)
  await audits.open(ROUND)
  await expect(page.getByRole('button', { name: 'door.png', exact: true })).toBeVisible()

  // Located beforehand, because the button has no text while it is loading.
  const submit = await audits.submit.elementHandle()
  await choosePhoto('floor.png')
  await expect(audits.submit).toBeHidden()
  // The handle still points to the same element, which the locator can't find by its text at this
  // moment. The answer must then contain the photo that was being read.
  await submit.click()
  await audits.expectThanks()
  const [answer] = await gateway.callsOf(ANSWERS)
  for (const name of ['door.png', 'floor.png']) expect(answer!.body).toContain(name)
})

interface TraceEvent {
  name: string
  /**
   * Optional, because only some kinds of events carry a number of elements.
   */
  args: { elementCount?: number }
}

test('a letter in a long audit has the browser style its field, and not the whole page', async ({
  page,
  browser,
}) => {
  await new AuditPages(page).open('Complete inspection')
  // Waits for the end of the long audit, since questions that are still being drawn would add
  // style work of their own to the trace.
  await expect(page.getByRole('group', { name: 'Room 12: general state' }).last()).toBeAttached()
  // The notices load late, and their styles concern the whole page.
  await expect(page.getByRole('region', { name: 'Notifications' })).toBeAttached()
  const comment = page.getByLabel('Description').first()
  // Typed before the trace begins, so that whatever happens once at the first letter is not
  // measured.
  await comment.pressSequentially('The lamp')

  // Tracing through the browser object works in Chromium only.
  await browser.startTracing(page, { categories: ['devtools.timeline'] })
  await comment.press('s')
  // The trace may stop only after the letter has arrived, or its style update could be missing.
  await expect(comment).toHaveValue('The lamps')
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] }
  const styledElements = traceEvents.filter(({ name }) => name === 'UpdateLayoutTree')
  // Guards the next line: `Math.max` of nothing is -Infinity, which is less than 100 and would
  // pass without a measurement.
  expect(styledElements).not.toHaveLength(0)
  // The limit holds for the largest single update and not for their sum.
  expect(Math.max(...styledElements.map(({ args }) => args.elementCount ?? 0))).toBeLessThan(100)
})
