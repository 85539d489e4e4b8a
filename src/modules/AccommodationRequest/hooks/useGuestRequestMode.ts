import { useIsSetupOptionEnabled } from '@/helpers/hooks/useIsSetupOptionEnabled/useIsSetupOptionEnabled'
import { SERVICE } from '@/modules/config/services'
import { enableGuestRequestSetupOption } from '../config'

/** Whether the site's users ask for rooms for their guests only. */
export const useGuestRequestMode = () =>
  useIsSetupOptionEnabled(enableGuestRequestSetupOption, SERVICE.ACCOMMODATION_REQUEST)
