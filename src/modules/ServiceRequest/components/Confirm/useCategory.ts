import { isLumora } from '@/modules/Core/helpers/brands'
import { useGetServiceRequestsTypesQuery } from '../../api/serviceRequestGatewayApi'
import { getServiceRequestConfigurations } from '../../config'
import { useServiceRequestSetupOption } from '../../hooks/useServiceRequestSetupOption'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

const { requestTypesFromApi } = getServiceRequestConfigurations()
const none: never[] = []

/** What the request's category is called: a type of the site by its id, or a fixed category by itself. */
export function useCategory(category: string, siteId: string) {
  const label = useServiceRequestTranslation('Confirm')
  const hasCategoryField = useServiceRequestSetupOption('DisplayCategorizationField')
  const { data: types = none } = useGetServiceRequestsTypesQuery(
    { siteId },
    { skip: !requestTypesFromApi || !siteId },
  )
  return {
    isCategoryShown: isLumora() || hasCategoryField,
    categoryName: category && label(types.find(({ id }) => id === category)?.name ?? category),
  }
}
