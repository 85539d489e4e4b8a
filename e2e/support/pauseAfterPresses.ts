import type { Page } from '@playwright/test'

/** Who has pressed a button twice gets no third press on the next page in the same breath. */
export const pauseAfterPresses = (page: Page) => page.waitForTimeout(1000)
