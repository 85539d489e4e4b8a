import type { ReactNode } from 'react'
import { ContentList } from '@/components/molecules/ContentList/ContentList'
import { getNotLoadedMessage } from '@/components/molecules/DataNotLoaded/getNotLoadedMessage'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { SimplePage, type SimplePageProps } from '@/components/templates/SimplePage/SimplePage'
import { useLabel } from '@/helpers/hooks/useLabel'
import { isAwaited, type ScreenQuery } from '@/helpers/screenQuery'

/** The frame is that of the wait and of a page that could not be loaded; the others bring their own. */
interface QueryPageProps<Data> extends Pick<
  SimplePageProps,
  'title' | 'backButtonCustomPath' | 'withNavBar'
> {
  query: ScreenQuery<Data>
  /** Takes the page's place where the answer says that there is no such thing, or not for this user. */
  notFound?: ReactNode
  children: (data: Data) => ReactNode
}

/** A page about one thing, from the wait for it on. */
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
