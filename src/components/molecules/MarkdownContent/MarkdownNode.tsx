/*
 * Walks down a DOM tree and rebuilds it as React elements, each node rendering its children first.
 * Links and images have branches of their own, and other elements keep their tag with a few chosen
 * attributes. Tag names are taken over unchecked, so the tree must be sanitised beforehand.
 */
import { createElement, type ReactNode } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import { isTextPlace, showTextPlace } from '@/helpers/misc/textMarkup'

interface MarkdownNodeProps {
  node: Node
  'data-testid'?: string
}

/** Renders a sanitised DOM node with React, so that its links behave like all others in the app. */
export function MarkdownNode({ node, 'data-testid': testId }: MarkdownNodeProps): ReactNode {
  if (!(node instanceof HTMLElement)) return isTableSpace(node) ? null : node.textContent

  const children = [...node.childNodes].map((child, index) => (
    <MarkdownNode key={index} node={child} data-testid={testId} />
  ))
  const title = node.title || undefined
  const id = node.id || undefined
  const address = node.getAttribute('href')
  // Has to come before the general link, because a place within the text has an address too.
  if (isTextPlace(address))
    return (
      <a id={id} href={address} title={title} onClick={showTextPlace}>
        {children}
      </a>
    )
  if (address !== null)
    return (
      <Link id={id} to={address} title={title} data-testid={testId}>
        {children}
      </Link>
    )
  if (node instanceof HTMLImageElement)
    return <img src={node.getAttribute('src') ?? undefined} alt={node.alt} title={title} />

  const start = node instanceof HTMLOListElement ? node.start : undefined
  const { colSpan, rowSpan } = node instanceof HTMLTableCellElement ? node : {}
  // Just these four styles are passed on. Others, such as a margin, are dropped.
  const { color, fontSize, listStyleType, textAlign } = node.style
  const style = { color, fontSize, listStyleType, textAlign }
  // The children are spread, so that an element like `br` gets none at all. React refuses children
  // there.
  return createElement(node.localName, { id, title, style, start, colSpan, rowSpan }, ...children)
}

/**
 * Line breaks between rows and cells are text nodes, which React warns about inside these
 * elements. Spaces within a cell are kept.
 */
const isTableSpace = (node: Node) =>
  !node.textContent?.trim() && node.parentElement?.matches('table, thead, tbody, tfoot, tr')
