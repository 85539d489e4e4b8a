/** Tags that get a space in front of them, because they separate words. */
const BREAKS = /<\/?(?:p|div|br|li|h[1-6]|t[dhr]|dt|dd|blockquote|figcaption|section|article)\b/gi

/**
 * The plain text of untrusted HTML, on one line. Inside a `template` element, its scripts don't run and its images
 * don't load.
 */
export function htmlToText(html: string) {
  const { content } = Object.assign(document.createElement('template'), {
    innerHTML: html.replaceAll(BREAKS, ' $&'),
  })
  for (const hidden of content.querySelectorAll('script, style')) hidden.remove()
  return (content.textContent ?? '').replaceAll(/\s+/g, ' ').trim()
}
