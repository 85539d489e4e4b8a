/*
 * Fills an audit with ten photos, one for each of the first ten questions, and then times typing
 * in the tenth description. Photos are attached at full speed, and the CPU is slowed only for the
 * typing.
 */
import { openTab } from '../manySites.mjs'
import { timeKeystroke } from '../timeKeystroke.mjs'

export const name = 'a keystroke in a comment of an audit of 60 questions with ten photos, until it shows'
export const unit = 'ms'
export const limit = 100

/** Slightly below the size from which audits compress photos. */
const photo = { mimeType: 'image/jpeg', buffer: Buffer.alloc(3_000_000, 'photo') }

export async function measure(visit) {
  const { page, slowDown } = await openTab(visit.page.context())
  await page.goto('/audits')
  await page.getByRole('heading', { name: 'Complete inspection' }).click()
  const inputs = page.getByTestId('file-input')
  await inputs.first().waitFor({ state: 'attached' })
  for (let question = 0; question < 10; question++) {
    const name = `${question}.jpg`
    await inputs.nth(question).setInputFiles({ ...photo, name })
    await page.getByText(name).waitFor()
  }
  await page.getByRole('textbox', { name: 'Description' }).nth(9).focus()
  await slowDown()
  // The first key is not counted, so the figure shows a keystroke in a field that already has
  // text.
  await timeKeystroke(page, '2')
  const duration = await timeKeystroke(page, '0')
  await page.close()
  return duration
}
