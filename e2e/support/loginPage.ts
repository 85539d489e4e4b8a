import type { Page } from '@playwright/test'
import { PASSWORD } from '../../gateway/data/accounts'

export class LoginPage {
  constructor(private readonly page: Page) {}

  /**
   * If the client has redirected to the login, that page stays open, because it returns to the original page
   * afterwards.
   */
  async enterEmail(email: string) {
    if (!this.page.url().endsWith('/access/login')) await this.page.goto('/access/login')
    await this.page.getByRole('textbox', { name: 'Email address' }).fill(email)
    await this.page.getByRole('button', { name: 'Continue' }).click()
  }

  async signIn(email: string, password = PASSWORD) {
    await this.enterEmail(email)
    await this.page.getByRole('textbox', { name: 'Password' }).fill(password)
    await this.page.getByRole('button', { name: 'Login' }).click()
  }

  async signInAtIdentityGateway(email: string) {
    await this.enterEmail(email)
    await this.page.getByRole('button', { name: 'Sign in' }).click()
  }
}
