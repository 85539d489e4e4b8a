import type { Page } from '@playwright/test'
import { attachPhoto } from './attachPhoto'
import { skipTutorial } from './skipTutorial'

interface Description {
  title: string
  description: string
  phone?: string
}

/** The pages for a new service request. */
export class RequestForm {
  readonly title
  readonly description
  readonly phone
  readonly next
  readonly submit

  constructor(private readonly page: Page) {
    this.title = page.getByRole('textbox', { name: 'Title' })
    this.description = page.getByRole('textbox', { name: 'Description' })
    this.phone = page.getByRole('textbox', { name: 'Your phone number' })
    this.next = page.getByRole('button', { name: 'Next' })
    this.submit = page.getByRole('button', { name: 'Submit' })
  }

  /** Opens the first step, without the tutorial. */
  async open() {
    await skipTutorial(this.page)
    await this.page.goto('/service_request/create')
  }

  place(name: string) {
    return this.page.getByRole('group', { name, exact: true })
  }

  /** Recent and preferred places are listed more than once. */
  async choose(name: string) {
    await this.place(name).getByRole('button', { name: 'Select' }).first().click()
  }

  async goInto(name: string) {
    await this.place(name).getByRole('button', { name: 'Navigate' }).click()
  }

  async search(text: string) {
    await this.page.getByRole('button', { name: 'Open the location search field' }).click()
    await this.page.getByRole('searchbox').fill(text)
  }

  async describe({ title, description, phone }: Description) {
    await this.title.fill(title)
    await this.description.fill(description)
    if (phone !== undefined) await this.phone.fill(phone)
  }

  /** Fills in the form and opens the summary. */
  async fillIn(place: string, description: Description) {
    await this.open()
    await this.choose(place)
    await this.describe(description)
    await this.next.click()
  }

  attach(name: string) {
    return attachPhoto(this.page, name)
  }

  /** A row of the summary, which links to the field of its value. */
  row(name: string) {
    return this.page.getByRole('listitem').filter({ hasText: name })
  }
}
