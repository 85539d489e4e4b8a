import type { Page, Request } from '@playwright/test'

/**
 * Keeps the POST to a path from the gateway. The returned function lets it go on, and resolves when its answer has
 * arrived.
 */
export async function holdCall(page: Page, path: string) {
  let release = () => {}
  const isReleased = new Promise<void>(resolve => (release = resolve))
  const isHeld = (request: Request) =>
    request.method() === 'POST' && new URL(request.url()).pathname.endsWith(path)
  await page.route(`**${path}*`, async route => {
    if (isHeld(route.request())) await isReleased
    await route.continue()
  })
  return async () => {
    const answer = page.waitForResponse(response => isHeld(response.request()))
    release()
    await (await answer).finished()
    // The client needs a moment to do what it does with the answer.
    await page.waitForTimeout(500)
  }
}
