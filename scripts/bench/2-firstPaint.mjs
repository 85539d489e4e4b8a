/**
 * Reads the first contentful paint from the page's own performance entries.
 */
export const name = 'first paint (at most 500)'
export const unit = 'ms'

export const measure = ({ page }) =>
  page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0].startTime)
