/*
 * Connects an article to the shared ItemActions, giving it the title, the article's path and the
 * reactions. If the brand has reactions switched off, undefined takes their place. A chosen type
 * goes to toggleReaction along with the whole article.
 */
import { ItemActions } from '@/components/molecules/ItemActions/ItemActions'
import type { Label } from '@/helpers/hooks/useLabel'
import { contentConfig } from '../../api/contentConfig'
import { getContentPath } from '../../helpers/getContentPath'
import { useToggleReaction } from '../../hooks/useToggleReaction'
import type { Article } from '../../types/content'

interface ArticleActionsProps {
  article: Article
  label: Label
}

export function ArticleActions({ article, label }: ArticleActionsProps) {
  const toggleReaction = useToggleReaction()
  return (
    <ItemActions
      title={article.title}
      path={getContentPath(article.id)}
      reactions={contentConfig().isReactionsEnabled ? article.reactions : undefined}
      onReact={type => toggleReaction(type, article)}
      label={label}
    />
  )
}
