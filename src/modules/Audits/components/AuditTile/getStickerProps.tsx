/*
 * Maps an audit's status to the icon and colour of its sticker. `AuditTile` spreads the result
 * into the sticker beside its name.
 */
import { StatusCheckCircleIcon } from '@/assets/icons/legacy/StatusCheckCircleIcon'
import { StatusErrorIcon } from '@/assets/icons/legacy/StatusErrorIcon'
import { StatusPendingIcon } from '@/assets/icons/legacy/StatusPendingIcon'
import { TagLook } from '@/components/molecules/Tile/types'
import { AuditStatus } from '../../types/Audits'

/** An unknown status looks like an open one. */
export function getStickerProps(status: number) {
  if (status === AuditStatus.COMPLETED) return { icon: <StatusCheckCircleIcon />, color: TagLook.SUCCESS }
  if (status === AuditStatus.CANCELLED) return { icon: <StatusErrorIcon />, color: TagLook.DANGER }
  // No `color` key is returned here, so the sticker keeps the tile's default look.
  return { icon: <StatusPendingIcon /> }
}
