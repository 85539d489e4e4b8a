/*
 * Looks up setup options under this module's service: one hook asks whether an option is enabled,
 * the other for its value.
 */
import { useIsSetupOptionEnabled } from '@/helpers/hooks/useIsSetupOptionEnabled/useIsSetupOptionEnabled'
import { useSetupOption } from '@/helpers/hooks/useSetupOptions'
import { SERVICE } from '@/modules/config/services'

export const useServiceRequestSetupOption = (name: string) =>
  useIsSetupOptionEnabled(name, SERVICE.SERVICE_REQUEST)

export const useServiceRequestSetupOptionValue = (name: string) =>
  useSetupOption(name, SERVICE.SERVICE_REQUEST)
