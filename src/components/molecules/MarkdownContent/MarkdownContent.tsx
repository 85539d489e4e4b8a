/*
 * Turns Markdown into React elements in three steps: `selectLanguage` cuts the raw text down to
 * one language, `renderMarkdown` makes sanitised DOM nodes of it, and `MarkdownNode` renders each
 * top-level node. The language comes first, so that its marks never reach the Markdown parser.
 */
import { useMemo, type Ref } from 'react'
import styles from '@/components/molecules/HtmlContent/RenderContent.module.css'
import { MarkdownNode } from './MarkdownNode'
import { renderMarkdown } from './renderMarkdown'
import { selectLanguage } from './selectLanguage'

interface MarkdownContentProps {
  /** Markdown from the server. It may contain blocks for several languages, see `selectLanguage`. */
  children?: string | null
  /** A language code, such as "en-GB". */
  language?: string
  ref?: Ref<HTMLDivElement>
  'data-cy'?: string
  'data-testid'?: string
}

export function MarkdownContent({
  children,
  language,
  ref,
  'data-cy': dataCy = 'markdown-content',
  'data-testid': testId,
}: MarkdownContentProps) {
  // Parsing is repeated only for a new text or language. A missing text counts as '' and leaves
  // the container empty.
  const nodes = useMemo(() => renderMarkdown(selectLanguage(children ?? '', language)), [children, language])
  return (
    <div ref={ref} className={styles.content} data-cy={dataCy} data-testid={testId}>
      {nodes.map((node, index) => (
        <MarkdownNode key={index} node={node} data-testid={testId} />
      ))}
    </div>
  )
}
