import type { ReactNode } from 'react'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { SimplePage, type SimplePageProps } from '@/components/templates/SimplePage/SimplePage'
import { hasFailed, type ScreenQuery } from '@/helpers/screenQuery'

/** Title and way back are those of a page that could not be loaded; the others bring their own. */
interface QueryPageProps<Data> extends Pick<SimplePageProps, 'title' | 'backButtonCustomPath'> {
  query: ScreenQuery<Data>
  /** Takes the page's place where the answer says that there is no such thing, or not for this user. */
  notFound?: ReactNode
  children: (data: Data) => ReactNode
}

/** A page about one thing, from the wait for it on. */
export function QueryPage<Data>({
  query,
  title = '',
  backButtonCustomPath,
  notFound,
  children,
}: QueryPageProps<Data>) {
  if (notFound) return notFound
  if (query.currentData !== undefined) return children(query.currentData)
  if (!hasFailed(query)) return <LoadingPage />
  return (
    <SimplePage title={title} backButtonCustomPath={backButtonCustomPath}>
      <DataNotLoaded onRetry={query.refetch} />
    </SimplePage>
  )
}
