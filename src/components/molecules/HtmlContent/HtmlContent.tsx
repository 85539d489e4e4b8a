/*
 * Renders an HTML string after sanitising it, then adjusts the links in the result. The links
 * exist only as parsed markup, so an effect looks them up in the DOM through the ref once the
 * block has been written.
 */
import { useLayoutEffect, useMemo, useRef } from 'react'
import { sanitizeHtml } from '@/helpers/misc/sanitize/sanitize'
import { isTextPlace, showTextPlace, TEXT_ATTRIBUTES } from '@/helpers/misc/textMarkup'
import styles from './RenderContent.module.css'

interface HtmlContentProps {
  /** HTML from the server; it is sanitised here. */
  children?: string
  'data-cy'?: string
  'data-testid'?: string
}

export function HtmlContent({
  children = '',
  'data-cy': dataCy = 'html-content',
  'data-testid': testId,
}: HtmlContentProps) {
  const block = useRef<HTMLDivElement>(null)
  const markup = useMemo(
    () => ({ __html: sanitizeHtml(children, { attributes: TEXT_ATTRIBUTES }) }),
    [children],
  )

  // Runs after every render. Repeats change nothing, because the DOM ignores a second registration
  // of the same listener function.
  useLayoutEffect(() => {
    for (const link of block.current?.querySelectorAll('a') ?? []) {
      if (isTextPlace(link.getAttribute('href'))) link.addEventListener('click', showTextPlace)
      else Object.assign(link, { target: '_blank', rel: 'noopener noreferrer' })
    }
  })

  return (
    <div
      ref={block}
      className={styles.content}
      dangerouslySetInnerHTML={markup}
      data-cy={dataCy}
      data-testid={testId}
    />
  )
}
