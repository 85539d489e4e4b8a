import { useEffect } from 'react'
import { history } from '@/helpers/history'
import { useAppSelector } from '@/store/hooks'
import { orderMenuPrefix, redirectMenuPrefix } from '../config'
import { getRootPath, isOnMenuSide } from '../helpers/order.helper'

const PASSING_PATHS = [orderMenuPrefix, redirectMenuPrefix]

/** A step through the history onto an address that only leads on ends at the menus instead of leading on again. */
export function useAlterRedirect() {
  const isMenuSide = useAppSelector(state => isOnMenuSide(state.Core.services.list, false))
  useEffect(
    () =>
      history.listen(({ pathname }, action) => {
        if (action === 'POP' && PASSING_PATHS.some(path => pathname.includes(path)))
          history.replace(getRootPath(isMenuSide))
      }),
    [isMenuSide],
  )
}
