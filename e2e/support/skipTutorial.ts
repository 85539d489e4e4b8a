import type { Page } from '@playwright/test'

/** The user knows the requests' tutorials already. */
export const skipTutorial = (page: Page) =>
  page.addInitScript(() => {
    const seen = JSON.stringify({ lastDisplayed: '2026-01-01T08:00:00.000Z' })
    localStorage.setItem('service_request_tutorial', seen)
    localStorage.setItem('service_request_light_tutorial', seen)
  })
