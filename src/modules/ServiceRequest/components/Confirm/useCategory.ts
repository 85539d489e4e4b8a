import { isLumora } from '@/modules/Core/helpers/brands'
import { useGetServiceRequestsTypesQuery } from '../../api/serviceRequestGatewayApi'
import { getServiceRequestConfigurations } from '../../config'
import { useServiceRequestSetupOption } from '../../hooks/useServiceRequestSetupOption'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

const { requestTypesFromApi } = getServiceRequestConfigurations()
const none: never[] = []

/** `category` is either the id of one of the site's request types or a fixed category. */
export function useCategory(category: string, siteId: string) {
  const label = useServiceRequestTranslation('Confirm')
  const hasCategoryField = useServiceRequestSetupOption('DisplayCategorizationField')
  const { data: types = none, isLoading } = useGetServiceRequestsTypesQuery(
    { siteId },
    { skip: !requestTypesFromApi || !siteId },
  )
  return {
    isCategoryShown: isLumora() || hasCategoryField,
    categoryName: category && label(types.find(({ id }) => id === category)?.name ?? category),
    /** Whether `categoryName` may still be the id of a request type. */
    isCategoryLoading: isLoading,
  }
}
