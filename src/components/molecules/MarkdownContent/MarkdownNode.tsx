import { createElement, type ReactNode } from 'react'
import { Link } from '@/components/atoms/Link/Link'

interface MarkdownNodeProps {
  node: Node
  'data-testid'?: string
}

/** Draws a sanitised node again as an element of the app, so that its links behave like all others. */
export function MarkdownNode({ node, 'data-testid': testId }: MarkdownNodeProps): ReactNode {
  if (!(node instanceof HTMLElement)) return isTableSpace(node) ? null : node.textContent

  const children = [...node.childNodes].map((child, index) => (
    <MarkdownNode key={index} node={child} data-testid={testId} />
  ))
  const title = node.title || undefined
  if (node instanceof HTMLAnchorElement && node.hasAttribute('href'))
    return (
      <Link to={node.getAttribute('href') ?? ''} title={title} data-testid={testId}>
        {children}
      </Link>
    )
  if (node instanceof HTMLImageElement)
    return <img src={node.getAttribute('src') ?? undefined} alt={node.alt} title={title} />

  const start = node instanceof HTMLOListElement ? node.start : undefined
  const { color, fontSize, listStyleType, textAlign } = node.style
  const style = { color, fontSize, listStyleType, textAlign }
  return createElement(node.localName, { title, style, start }, ...children)
}

const isTableSpace = (node: Node) =>
  !node.textContent?.trim() && node.parentElement?.matches('table, thead, tbody, tfoot, tr')
