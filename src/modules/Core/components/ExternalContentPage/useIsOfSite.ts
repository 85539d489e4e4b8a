import { useState } from 'react'
import { getSetupOption } from '@/helpers/getSetupOption'
import { useAppSelector } from '@/store/hooks'
import { useUserContextState } from '../../hooks/useUserContextState'

/**
 * Whether a service of the user's site embeds this address; undefined until the services have loaded. The
 * result stays while they reload, or the iframe would unmount.
 */
export function useIsOfSite(address: string | undefined) {
  const isNamed = useAppSelector(({ Core }) =>
    Core.services.list.some(
      ({ setupOptions }) => getSetupOption('emmbededURL', setupOptions).value === address,
    ),
  )
  const areServicesLoading = useAppSelector(({ Core }) => Boolean(Core.locks.getAvailableServices))
  const isLoading = useUserContextState() === 'loading' || areServicesLoading
  const [verdict, setVerdict] = useState<{ address?: string; isOfSite: boolean }>()

  const isJudged = verdict?.address === address
  const isNews = isJudged ? isNamed && !verdict?.isOfSite : isNamed || !isLoading
  if (isNews) setVerdict({ address, isOfSite: isNamed })
  return isJudged ? verdict?.isOfSite : undefined
}
