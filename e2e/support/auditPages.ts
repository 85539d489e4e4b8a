import type { Page } from '@playwright/test'
import { attachPhoto } from './attachPhoto'
import type { GatewayControl } from './gateway'
import { expect } from './test'

/** The pages on which site staff answer audits, with and without a connection. */
export class AuditPages {
  readonly submit
  readonly synchronise

  constructor(private readonly page: Page) {
    this.submit = page.getByRole('button', { name: 'Submit' })
    this.synchronise = page.getByRole('button', { name: 'Synchronise data' })
  }

  /** Stores everything on the device that audits need offline. */
  async prepare() {
    await this.page.goto('/audits')
    await this.page.waitForFunction(() => navigator.serviceWorker.controller)
    await this.sync()
  }

  async sync() {
    await this.synchronise.click()
    await this.page.getByText('Data synchronised successfully').click()
  }

  async syncInVain() {
    await this.synchronise.click()
    await this.page.getByText('Synchronization failed').click()
  }

  async goOffline() {
    await this.page.context().setOffline(true)
  }

  async goOnline() {
    await this.page.context().setOffline(false)
  }

  async openList() {
    await this.page.goto('/audits')
    await expect(this.page.getByTestId('tile').first()).toBeVisible()
  }

  tile(name: string) {
    return this.page.getByTestId('tile').filter({ hasText: name })
  }

  async open(name: string) {
    await this.openList()
    await this.tile(name).first().getByText(name).click()
    // The list contains this name, too, so the URL is checked first.
    await expect(this.page).not.toHaveURL('/audits')
    await expect(this.page.getByRole('heading', { name })).toBeVisible()
  }

  question(text: string) {
    return this.page.getByTestId('card').filter({ hasText: text })
  }

  choice(question: string, name: string) {
    return this.question(question).getByLabel(name, { exact: true })
  }

  attach(question: string, name: string) {
    return attachPhoto(this.question(question), name)
  }

  async select(field: string, option: string) {
    await this.page.getByRole('combobox', { name: field, exact: true }).click()
    await this.page.getByRole('option', { name: option }).click()
  }

  /** Creates a cleaning round, which then opens. */
  async create(location: string) {
    await this.page.goto('/audits/create')
    await this.select('Location *', location)
    await this.select('Stream *', 'Cleaning')
    await this.select('Audit *', 'Daily cleaning round')
    await this.submit.click()
    await expect(this.page.getByRole('heading', { name: 'Daily cleaning round' })).toBeVisible()
  }

  /** Creates a cleaning round without a connection, so that it waits on the device. */
  async createOffline(location: string) {
    await this.prepare()
    await this.goOffline()
    await this.create(location)
  }

  /** Answers the required question of a cleaning round, and submits it. */
  async answer() {
    await this.choice(FLOORS, 'Yes').check()
    await this.submit.click()
  }

  /** Answers a cleaning round without a connection, so that the answer waits on the device. */
  async answerOffline(name: string) {
    await this.prepare()
    await this.goOffline()
    await this.open(name)
    await this.answer()
    await this.expectThanks()
  }

  /** Has an answer refused that waits on the device. */
  async sendRefusedAnswer(gateway: GatewayControl) {
    await this.openList()
    await this.goOnline()
    await gateway.addFault({ call: 'POST /v1/auditinvites', status: 400, times: 1 })
    await this.syncInVain()
  }

  /** The open list shows audits, and none of them has anything that waits on the device. */
  async expectAllSent() {
    await expect(this.tile('Daily cleaning round').first()).toBeVisible()
    await expect(this.tile('Unsynchronised')).toHaveCount(0)
  }

  async expectThanks() {
    await expect(this.page.getByRole('heading', { name: 'Thank you!' })).toBeVisible()
  }
}

export const FLOORS = 'Are the floors dry'
