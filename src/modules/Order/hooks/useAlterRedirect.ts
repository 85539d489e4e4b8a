import { useEffect } from 'react'
import { history } from '@/helpers/history'
import { useAppSelector } from '@/store/hooks'
import { orderMenuPrefix, redirectMenuPrefix } from '../config'
import { getRootPath, isOnMenuSide } from '../helpers/order.helper'

const REDIRECTING_PATHS = [orderMenuPrefix, redirectMenuPrefix]

/** When the user goes back or forward to a path that only redirects, opens the list of menus instead. */
export function useAlterRedirect() {
  const isMenuSide = useAppSelector(state => isOnMenuSide(state.Core.services.list, false))
  useEffect(
    () =>
      history.listen(({ pathname }, action) => {
        if (action === 'POP' && REDIRECTING_PATHS.some(path => pathname.includes(path)))
          history.replace(getRootPath(isMenuSide))
      }),
    [isMenuSide],
  )
}
