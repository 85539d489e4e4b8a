import type { ReactNode } from 'react'
import { ContentList } from '@/components/molecules/ContentList/ContentList'
import { getNotLoadedMessage } from '@/components/molecules/DataNotLoaded/getNotLoadedMessage'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { SimplePage, type SimplePageProps } from '@/components/templates/SimplePage/SimplePage'
import { useLabel } from '@/helpers/hooks/useLabel'
import { isAwaited, type ScreenQuery } from '@/helpers/screenQuery'

/**
 * The frame props only apply while the query is loading or has failed: `notFound` and `children` are complete pages.
 */
interface QueryPageProps<Data> extends Pick<
  SimplePageProps,
  'title' | 'hasBackLink' | 'backButtonCustomPath' | 'withNavBar'
> {
  query: ScreenQuery<Data>
  /** The page to show if the response says that the item doesn't exist, or that the user has no access to it. */
  notFound?: ReactNode
  children: (data: Data) => ReactNode
}

/** A page for the data of a query, with a loading state and an error state. */
export function QueryPage<Data>({ query, title = '', notFound, children, ...frame }: QueryPageProps<Data>) {
  const label = useLabel()
  if (notFound) return notFound
  if (query.currentData !== undefined) return children(query.currentData)
  return (
    <SimplePage {...frame} title={title}>
      {isAwaited(query) && <LoadingPage />}
      <ContentList
        items={[]}
        isLoading={isAwaited(query)}
        noResults={getNotLoadedMessage(label, query.refetch)}
      />
    </SimplePage>
  )
}
