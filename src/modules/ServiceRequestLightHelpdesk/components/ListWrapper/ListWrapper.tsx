/*
 * Connects the filters in the URL with the pages loaded for them, and chooses between the list and
 * an error page. A single page marked as forbidden is enough for the error page, even if others
 * have loaded.
 */
import { ERROR_CODES } from '@/config/constants'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useFilters } from '../../hooks/useFilters'
import { useServiceRequestLightHelpdeskTranslation } from '../../hooks/useServiceRequestLightHelpdeskTranslation'
import { List } from '../List/List'
import { useRequestPages } from './useRequestPages'

export default function ListWrapper() {
  const label = useServiceRequestLightHelpdeskTranslation('ListWrapper')
  const filtering = useFilters()
  const pages = useRequestPages(filtering.filters)
  if (pages.isForbidden)
    return <GenericErrorPage title={label('Ref: Forbidden heading')} errors={[ERROR_CODES.FORBIDDEN]} />
  return <List pages={pages} {...filtering} />
}
