import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Card } from '@/components/molecules/Card/Card'
import { HtmlContent } from '@/components/molecules/HtmlContent/HtmlContent'
import { List } from '@/components/molecules/List/List'
import { MarkdownContent } from '@/components/molecules/MarkdownContent/MarkdownContent'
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

function OutsideLink({ article: { link }, label }: ArticleBodyProps) {
  const url = link?.url ?? ''
  if (!isExternalUrl({ to: url })) return null
  const text = link?.text ? (
    <span className={styles.link}>{link.text}</span>
  ) : (
    <em className={styles.link}>{label('Ref: External link')}</em>
  )
  return (
    <Card>
      <List items={[{ id: 'externalLink', externalPath: url, label: text }]} />
    </Card>
  )
}

/** What the article says, where it leads and when it was published. */
export function ArticleBody({ article, label }: ArticleBodyProps) {
  const { currentLanguageCode } = useLanguage()
  const { details, markdown, publishedDate } = article
  return (
    <>
      <OutsideLink article={article} label={label} />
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
