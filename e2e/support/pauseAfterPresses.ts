import type { Page } from '@playwright/test'

/** After a double click, the client ignores further presses on the next page for a moment. */
export const pauseAfterPresses = (page: Page) => page.waitForTimeout(1000)
