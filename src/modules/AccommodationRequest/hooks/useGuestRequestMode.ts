/*
 * Tells whether the setup option for guest requests is enabled for the accommodation request
 * service.
 */
import { useIsSetupOptionEnabled } from '@/helpers/hooks/useIsSetupOptionEnabled/useIsSetupOptionEnabled'
import { SERVICE } from '@/modules/config/services'
import { enableGuestRequestSetupOption } from '../config'

export const useGuestRequestMode = () =>
  useIsSetupOptionEnabled(enableGuestRequestSetupOption, SERVICE.ACCOMMODATION_REQUEST)
