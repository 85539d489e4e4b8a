import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'

interface RequestPendingProps {
  title?: string
  /** Where the back button goes; the page before this one when absent. */
  backPath?: string
  /** The request did not come. */
  isMissing: boolean
  refetch: () => unknown
}

/** Holds the place of a page whose request is not there yet. */
export function RequestPending({ title = '', backPath, isMissing, refetch }: RequestPendingProps) {
  if (!isMissing) return <LoadingPage />
  return (
    <SimplePage title={title} backButtonCustomPath={backPath}>
      <DataNotLoaded onRetry={refetch} />
    </SimplePage>
  )
}
