import type { MouseEvent } from 'react'
import { history } from '@/helpers/history'
import { widgetTileAction } from '@/helpers/misc/urls'
import type { TileProps } from './types'

type Modifiers = Pick<MouseEvent, 'ctrlKey' | 'metaKey' | 'shiftKey'>

export const isForOtherTab = ({ ctrlKey, metaKey, shiftKey }: Modifiers) => ctrlKey || metaKey || shiftKey

/** Opens the page of a tile that was pressed. With a modifier key, Enter opens it in another tab, as for any link. */
export function leadOn(
  event: MouseEvent<HTMLElement>,
  to: string,
  { onOpen, onClick }: Pick<TileProps, 'onOpen' | 'onClick'>,
) {
  onOpen?.()
  if (isForOtherTab(event)) window.open(to, '_blank', 'noopener')
  else if (onClick) onClick(event)
  else widgetTileAction(event, to, history)
  event.preventDefault()
}
