import { useIsSetupOptionEnabled } from '@/helpers/hooks/useIsSetupOptionEnabled/useIsSetupOptionEnabled'
import { useSetupOption } from '@/helpers/hooks/useSetupOptions'
import { SERVICE } from '@/modules/config/services'

/** Whether the site's option of exactly this name says "true". */
export const useServiceRequestLightSetupOption = (name: string) =>
  useIsSetupOptionEnabled(name, SERVICE.SERVICE_REQUEST_LIGHT)

export const useServiceRequestLightSetupOptionValue = (name: string) =>
  useSetupOption(name, SERVICE.SERVICE_REQUEST_LIGHT)
