import { useAppSelector } from '@/store/hooks'
import { isOnMenuSide } from '../helpers/order.helper'

/** Whether lists link to the read-only pages: always, unless the site has only the others. */
export const useMenuSide = () => useAppSelector(state => isOnMenuSide(state.Core.services.list, true))
