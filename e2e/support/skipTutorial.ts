import type { Page } from '@playwright/test'

/** The user knows the requests' tutorial already. */
export const skipTutorial = (page: Page) =>
  page.addInitScript(() =>
    localStorage.setItem(
      'service_request_tutorial',
      JSON.stringify({ lastDisplayed: '2026-01-01T08:00:00.000Z' }),
    ),
  )
