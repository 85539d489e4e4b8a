import { useAppSelector } from '@/store/hooks'
import { isOnMenuSide } from '../helpers/order.helper'

/** Whether lists lead to the read-only side: always, unless the site has only the other one. */
export const useMenuSide = () => useAppSelector(state => isOnMenuSide(state.Core.services.list, true))
