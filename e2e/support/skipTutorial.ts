import type { Page } from '@playwright/test'

/** Marks the tutorials of requests as seen. */
export const skipTutorial = (page: Page) =>
  page.addInitScript(() => {
    const seen = JSON.stringify({ lastDisplayed: '2026-01-01T08:00:00.000Z' })
    localStorage.setItem('service_request_tutorial', seen)
    localStorage.setItem('service_request_light_tutorial', seen)
  })
