/*
 * Drives the light request form through its accessible names, and reads from the gateway what the
 * client sent. A test opens the form, fills it in and moves on with `next` and `submit`, which it
 * clicks itself. `readSent` is of use only after that, as it lists the calls that the gateway has
 * received.
 */
import type { Page } from '@playwright/test'
import type { GatewayControl } from './gateway'
import { skipTutorial } from './skipTutorial'

/** The form and the summary of a light service request. */
export class LightRequestForm {
  /**
   * Locators search the page at the moment of use, so they can be made before the form is open,
   * and they survive a reload.
   */
  readonly title
  readonly phone
  readonly room
  readonly description
  readonly person
  readonly next
  readonly submit

  constructor(
    private readonly page: Page,
    private readonly gateway: GatewayControl,
  ) {
    this.title = page.getByRole('textbox', { name: 'Summary' })
    this.phone = page.getByRole('textbox', { name: 'Phone number' })
    this.room = page.getByRole('textbox', { name: 'Room' })
    this.description = page.getByRole('textbox', { name: 'Description' })
    this.person = page.getByRole('combobox', { name: 'The person affected by this request' })
    this.next = page.getByRole('button', { name: 'Next' })
    this.submit = page.getByRole('button', { name: 'Submit' })
  }

  /** Opens the form from the list, without the tutorial. */
  async open() {
    await skipTutorial(this.page)
    await this.page.goto('/light_service_request')
    await this.page.getByRole('button', { name: 'Request Service' }).click()
  }

  /**
   * `typed` may be just a part of the name: it brings up the options, and `name` picks one of
   * them.
   */
  async choosePerson(typed: string, name: string) {
    await this.person.fill(typed)
    await this.page.getByRole('option', { name }).click()
  }

  async fillIn() {
    await this.title.fill('A broken lamp')
    await this.phone.fill('+441234567')
    await this.description.fill('Above the stairs.\nIt is dark there.')
  }

  /** A row of the summary, which links to the field of its value. */
  row(name: string) {
    return this.page.getByRole('listitem').filter({ hasText: name })
  }

  /**
   * Returns one object for each recorded call, so a request that was sent twice shows as two
   * entries. A body that isn't JSON makes it throw.
   */
  async readSent() {
    const calls = await this.gateway.callsOf('POST /v1/servicerequestslight')
    return calls.map(({ body }) => JSON.parse(body) as Record<string, unknown>)
  }
}
