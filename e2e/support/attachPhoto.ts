import type { Locator, Page } from '@playwright/test'

/** Attaches a photo to a form, or to one part of it, and waits until it shows. */
export async function attachPhoto(form: Page | Locator, name: string) {
  const photo = { name, mimeType: 'image/png', buffer: Buffer.from(name) }
  await form.getByTestId('file-input').setInputFiles(photo)
  await form.getByRole('button', { name, exact: true }).waitFor()
}
