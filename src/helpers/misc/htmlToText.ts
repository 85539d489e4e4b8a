import { sanitizeHtml } from './sanitize'

/** Tags that end a line or begin one; without a blank there, two words would become one. */
const BREAKS = /<\/?(?:p|div|br|li|h[1-6]|t[dhr]|dt|dd|blockquote|figcaption|section|article)\b/gi

/** The text of HTML from outside, on one line. */
export function htmlToText(html: string) {
  const template = document.createElement('template')
  template.innerHTML = sanitizeHtml(html).replaceAll(BREAKS, ' $&')
  return (template.content.textContent ?? '').replaceAll(/\s+/g, ' ').trim()
}
