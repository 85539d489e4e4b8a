import { Marked } from 'marked'
import { sanitizeHtml } from '@/helpers/misc/sanitize/sanitize'
import { TEXT_ATTRIBUTES } from '@/helpers/misc/textMarkup'

const markdown = new Marked({
  async: false,
  gfm: true,
  breaks: true,
  // The sanitiser removes form fields and `align` attributes. These renderers use characters and styles instead.
  renderer: {
    checkbox: ({ checked }) => (checked ? '☑ ' : '☐ '),
    tablecell({ header, align, tokens }) {
      const tag = header ? 'th' : 'td'
      const style = align ? ` style="text-align: ${align}"` : ''
      return `<${tag}${style}>${this.parser.parseInline(tokens)}</${tag}>`
    },
  },
})

/** Converts untrusted Markdown to sanitised DOM nodes. */
export function renderMarkdown(text: string) {
  const template = document.createElement('template')
  template.innerHTML = sanitizeHtml(markdown.parse(text) as string, { attributes: TEXT_ATTRIBUTES })
  return [...template.content.childNodes]
}
