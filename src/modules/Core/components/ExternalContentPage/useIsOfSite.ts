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
  const [result, setResult] = useState<{ address?: string; isOfSite: boolean }>()

  const hasResult = result?.address === address
  const hasChanged = hasResult ? isNamed && !result?.isOfSite : isNamed || !isLoading
  if (hasChanged) setResult({ address, isOfSite: isNamed })
  return hasResult ? result?.isOfSite : undefined
}
