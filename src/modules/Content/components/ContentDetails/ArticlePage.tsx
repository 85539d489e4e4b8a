/*
 * Lays out one loaded article. The title and main image go to the page template, while the body
 * and the actions each get the whole article and share one label function. What is decided here is
 * whether the article's type appears as a subtitle and whether a notice about another site stands
 * on the page.
 */
import { ContentTitle } from '@/components/molecules/ContentTitle/ContentTitle'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import { useAreCategoriesShown } from '../../hooks/useAreCategoriesShown'
import { useContentTranslation } from '../../hooks/useContentTranslation'
import type { Article } from '../../types/content'
import { ArticleActions } from './ArticleActions'
import { ArticleBody } from './ArticleBody'

interface ArticlePageProps {
  article: Article
  onDifferentSite: boolean
}

export function ArticlePage({ article, onDifferentSite }: ArticlePageProps) {
  const label = useContentTranslation('ContentDetails')
  // If this is false, the subtitle gets false instead of the type. The content list offers its
  // category filter under the same condition.
  const areCategoriesShown = useAreCategoriesShown()
  const { title, type, mainImage } = article

  return (
    <ContentDetailsPage.WithNotification
      title={title}
      header={{ imageSrc: mainImage, imageAlt: title }}
      heading={<ContentTitle subtitle={areCategoriesShown && type} title={title} />}
      notificationContent={
        onDifferentSite && (
          <Notification look={NotificationLook.INFO} title={label('Ref: Content site different title')}>
            {label('Ref: Content site different description')}
          </Notification>
        )
      }
      actions={<ArticleActions article={article} label={label} />}
    >
      <ArticleBody article={article} label={label} />
    </ContentDetailsPage.WithNotification>
  )
}
