/** Tags that end a line or begin one; without a blank there, two words would become one. */
const BREAKS = /<\/?(?:p|div|br|li|h[1-6]|t[dhr]|dt|dd|blockquote|figcaption|section|article)\b/gi

/** The text of HTML from outside, on one line. Inside a template nothing of it runs or loads. */
export function htmlToText(html: string) {
  const { content } = Object.assign(document.createElement('template'), {
    innerHTML: html.replaceAll(BREAKS, ' $&'),
  })
  for (const hidden of content.querySelectorAll('script, style')) hidden.remove()
  return (content.textContent ?? '').replaceAll(/\s+/g, ' ').trim()
}
