import { Marked } from 'marked'
import { sanitizeHtml } from '@/helpers/misc/sanitize'
import { TEXT_ATTRIBUTES } from '@/helpers/misc/textMarkup'

const markdown = new Marked({
  async: false,
  gfm: true,
  breaks: true,
  // The sanitiser takes away form fields and alignment attributes, so these say the same without them.
  renderer: {
    checkbox: ({ checked }) => (checked ? '☑ ' : '☐ '),
    tablecell({ header, align, tokens }) {
      const tag = header ? 'th' : 'td'
      const style = align ? ` style="text-align: ${align}"` : ''
      return `<${tag}${style}>${this.parser.parseInline(tokens)}</${tag}>`
    },
  },
})

/** Markdown from outside as elements that can do no harm. */
export function renderMarkdown(text: string) {
  const template = document.createElement('template')
  template.innerHTML = sanitizeHtml(markdown.parse(text) as string, { attributes: TEXT_ATTRIBUTES })
  return [...template.content.childNodes]
}
