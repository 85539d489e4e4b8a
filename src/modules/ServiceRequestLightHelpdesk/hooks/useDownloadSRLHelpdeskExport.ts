import { toastFailure } from '@/components/molecules/FailureToast/toastFailure'
import { useLabel } from '@/helpers/hooks/useLabel'
import { download } from '@/helpers/misc/files'
import { useLazyExportServiceRequestLightHelpdeskListQuery } from '../api/serviceRequestLightHelpdeskApi'
import type { HelpdeskFilters } from '../types/helpdeskList'

/** Saves all requests that match the filters as a CSV file, including those on pages not loaded yet. */
export function useDownloadSRLHelpdeskExport({ searchTerm = '', ...filters }: HelpdeskFilters) {
  const label = useLabel()
  const [requestExport, { isFetching, reset }] = useLazyExportServiceRequestLightHelpdeskListQuery()

  async function downloadExport() {
    const { data, error } = await requestExport({ ...filters, searchTerm })
    // Otherwise every refresh of the list would fetch the whole file again.
    reset()
    if (error || !data)
      toastFailure({ title: label('Ref: toast error title'), text: label('Ref: toast error subtitle') })
    else await download(data, 'ServiceRequestsExport.csv', 'text/csv;charset=utf-8;')
  }
  return { downloadExport, exportIsLoading: isFetching }
}
