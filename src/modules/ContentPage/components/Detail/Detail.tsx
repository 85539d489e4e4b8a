/*
 * Takes the page id from the route parameters, loads that content page and shows it, or the
 * not-found page in its place. The root page gets no back link.
 */
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { ERROR_CODES } from '@/config/constants'
import { isNotFound } from '@/helpers/screenQuery'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useGetContentPageQuery } from '../../api/contentPageApi'
import { useContentPageTranslation } from '../../hooks/useContentPageTranslation'
import { useGetContentPageParams } from '../../hooks/useGetContentPageParams'
import { DetailPage } from '../DetailPage/DetailPage'

export function Detail() {
  const label = useContentPageTranslation('ContentDetails')
  const { contentPageId: id = '', navItemName, rootPageId } = useGetContentPageParams()
  // Without an id no request is made, so the query can't report a missing page. The next line
  // therefore checks the id itself.
  const query = useGetContentPageQuery({ id }, { skip: !id })
  const isMissing = !id || isNotFound(query)
  return (
    <QueryPage
      title={label(navItemName)}
      hasBackLink={id !== rootPageId}
      query={query}
      notFound={isMissing && <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} />}
    >
      {contentPage => <DetailPage key={contentPage.id} contentPage={contentPage} />}
    </QueryPage>
  )
}
