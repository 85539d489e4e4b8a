/*
 * Reads this module's setup options, with the service already filled in: one hook tells whether an
 * option is enabled, the other gives its value.
 */
import { useIsSetupOptionEnabled } from '@/helpers/hooks/useIsSetupOptionEnabled/useIsSetupOptionEnabled'
import { useSetupOption } from '@/helpers/hooks/useSetupOptions'
import { SERVICE } from '@/modules/config/services'

export const useServiceRequestLightSetupOption = (name: string) =>
  useIsSetupOptionEnabled(name, SERVICE.SERVICE_REQUEST_LIGHT)

export const useServiceRequestLightSetupOptionValue = (name: string) =>
  useSetupOption(name, SERVICE.SERVICE_REQUEST_LIGHT)
