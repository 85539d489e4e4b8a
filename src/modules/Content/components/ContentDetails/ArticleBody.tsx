/*
 * Lays out an article as up to three blocks: a link to an outside page, a card with the text and a
 * card with the date. Each block has its own condition, so any of them can be missing without
 * affecting the others.
 */
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Card } from '@/components/molecules/Card/Card'
import { HtmlContent } from '@/components/molecules/HtmlContent/HtmlContent'
import { List } from '@/components/molecules/List/List'
import { MarkdownContent } from '@/components/molecules/MarkdownContent/MarkdownContent'
import { OutsideLink } from '@/components/molecules/OutsideLink/OutsideLink'
import { formatDate } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { isExternalUrl } from '@/helpers/misc/urls'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import type { Article } from '../../types/content'
import styles from './ContentDetails.module.css'
import { LinkedEntityButton } from './LinkedEntityButton'

interface ArticleBodyProps {
  article: Article
  label: Label
}

export function ArticleBody({ article, label }: ArticleBodyProps) {
  const { currentLanguageCode } = useLanguage()
  // The reader has already turned missing texts into empty strings, so simple truth checks are
  // enough to hide a part or the whole card.
  const { details, markdown, publishedDate, link } = article
  // The link may be missing, yet the check for an external address still gets a string.
  const url = link?.url ?? ''
  // Details are shown as HTML and come before the markdown if an article has both. The button for
  // the linked entity sits in the row of the date, so it appears only together with a date.
  return (
    <>
      {isExternalUrl({ to: url }) && <OutsideLink url={url} text={link?.text} />}
      {(details || markdown) && (
        <Card>
          <div className={styles.text}>
            {details && <HtmlContent>{details}</HtmlContent>}
            {markdown && <MarkdownContent language={currentLanguageCode}>{markdown}</MarkdownContent>}
          </div>
        </Card>
      )}
      {publishedDate && (
        <Card>
          <List
            items={[
              {
                id: 'date',
                icons: [{ icon: CalendarIcon }],
                label: formatDate(publishedDate, currentLanguageCode),
                value: <LinkedEntityButton article={article} label={label} />,
              },
            ]}
          />
        </Card>
      )}
    </>
  )
}
