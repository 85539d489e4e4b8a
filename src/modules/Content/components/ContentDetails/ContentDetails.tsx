/*
 * Loads the article named in the route and shows either its page or an error page. The query's
 * error and data pass through useResponseErrorFlags, whose flags pick the error and the other-site
 * notice. The article page is keyed by id, so a different article starts with fresh state.
 */
import type { ApiError } from '@/api/types'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { ERROR_CODES } from '@/config/constants'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetContentQuery } from '../../api/contentApi'
import { useContentTranslation } from '../../hooks/useContentTranslation'
import { ArticlePage } from './ArticlePage'
import { useContentView } from './useContentView'
import { useResponseErrorFlags } from './useResponseErrorFlags'

export default function ContentDetails() {
  const listLabel = useContentTranslation('ContentList')
  const { id } = usePathParams<'id'>()
  const query = useGetContentQuery({ id, siteId: useSite()?.id ?? '' })
  const { notFound, permissionDenied, onDifferentSite } = useResponseErrorFlags(
    query.error as ApiError | undefined,
    query.currentData,
  )
  // currentData is undefined while another article loads, so the previous title is not passed on
  // in the meantime.
  useContentView(query.currentData?.title)

  // A 403 with a code gives that code, and one without gives 'true'. With neither flag set this is
  // 'false', which is not rendered.
  const reason = notFound ? ERROR_CODES.NOT_FOUND : String(permissionDenied)
  return (
    <QueryPage
      query={query}
      title={listLabel('Ref: Page title')}
      notFound={(notFound || permissionDenied) && <GenericErrorPage errors={[reason]} />}
    >
      {article => <ArticlePage key={article.id} article={article} onDifferentSite={onDifferentSite} />}
    </QueryPage>
  )
}
