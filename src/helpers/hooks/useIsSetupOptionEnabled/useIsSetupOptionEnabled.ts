import { useAppSelector } from '@/store/hooks'

/** True only for an option of exactly that name whose value is "true". */
export const useIsSetupOptionEnabled = (optionName: string, serviceName: string) =>
  useAppSelector(state => {
    const service = state.Core.services?.list.find(each => each.name === serviceName)
    return service?.setupOptions?.find(option => option.name === optionName)?.value === 'true'
  })
