/** Tags that break the line: without a blank in their place, two words would become one. */
const BREAKS = /<\/?(?:p|div|br|li|h[1-6]|t[dhr]|dt|dd|blockquote|figcaption|section|article)\b/gi

/** The plain text of outside HTML, on one line. Inside a `template` element nothing of it runs or loads. */
export function htmlToText(html: string) {
  const { content } = Object.assign(document.createElement('template'), {
    innerHTML: html.replaceAll(BREAKS, ' $&'),
  })
  for (const hidden of content.querySelectorAll('script, style')) hidden.remove()
  return (content.textContent ?? '').replaceAll(/\s+/g, ' ').trim()
}
