/*
 * Renders one invite as a tile with its date, status and sync state, and lets the user open or
 * cancel it. Opening goes through `handleSyncStatus`, which gets the navigation as a callback and
 * so decides whether it happens. Cancelling takes two steps: the tile's action opens
 * `CancelAlert`, and confirming there runs `cancel` from `useCancelAudit`.
 */
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { CalendarIcon } from '@/assets/icons/legacy/CalendarIcon'
import { Close24Icon } from '@/assets/icons/legacy/Close24Icon'
import { TravelLocationIcon } from '@/assets/icons/legacy/TravelLocationIcon'
import { Tile } from '@/components/molecules/Tile/Tile'
import { PopoverPosition } from '@/components/molecules/Tile/types'
import { formatDate } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { getAuditPath } from '../../helpers/getAuditPath'
import { AuditStatus, type AuditInvite } from '../../types/Audits'
import { Dot } from '../Dot/Dot'
import { CancelAlert } from './CancelAlert'
import { getStickerProps } from './getStickerProps'
import { useCancelAudit } from './useCancelAudit'

interface AuditTileProps {
  invite: AuditInvite
  /** Calls `proceed` if the audit can be opened; see `useOpenGuard`. */
  handleSyncStatus: (proceed: () => void, inviteId: string) => Promise<void>
  label: Label
}

export function AuditTile({ invite, handleSyncStatus, label }: AuditTileProps) {
  const { id, auditName, auditStreamType, workOrderNumber, workOrderLocation, dueDate, state } = invite
  const { currentLanguageCode } = useLanguage()
  const navigate = useNavigate()
  const [isAsking, setIsAsking] = useState(false)
  const { cancel, isLoading, isCancelled } = useCancelAudit(id, label)
  // The local flag wins over the invite's own state, so the status sticker changes before the
  // `state` prop does. If the call fails, the flag is reset and the sticker shows `state` again.
  const shownState = isCancelled ? AuditStatus.CANCELLED : state
  // An invite without the flag counts as synchronised.
  const isSynchronised = !invite.isUnsynchronised

  const path = getAuditPath(id)
  // A cancelled invite can be opened only if it has an answer of the user's own. Otherwise both
  // `to` and `onClick` are undefined, and the tile leads nowhere.
  const isOpenable = state !== AuditStatus.CANCELLED || invite.hasOwnAnswer

  // Missing parts are left out of the description together with their bullet: "W7" and "Safety"
  // give "W7 • Safety", but "W7" alone stays "W7". The date sticker and the location tag are
  // likewise omitted when there is no value.
  return (
    <>
      <Tile
        title={auditName}
        to={isOpenable ? path : undefined}
        description={[workOrderNumber, auditStreamType].filter(Boolean).join(' • ')}
        stickers={[
          ...(dueDate ? [{ name: formatDate(dueDate, currentLanguageCode), icon: <CalendarIcon /> }] : []),
          { name: label(`Ref: status${shownState}`), ...getStickerProps(shownState) },
          {
            name: label(isSynchronised ? 'Ref: Audit synchronised' : 'Ref: Audit unsynchronised'),
            icon: <Dot isGood={isSynchronised} />,
          },
        ]}
        tags={workOrderLocation ? [{ name: workOrderLocation, icon: <TravelLocationIcon /> }] : []}
        actions={
          state === AuditStatus.OPEN
            ? [
                {
                  name: label('Ref: Cancel audit invite'),
                  icon: <Close24Icon aria-hidden />,
                  // This only asks. Nothing is sent until the alert is confirmed.
                  onClick: () => setIsAsking(true),
                },
              ]
            : []
        }
        actionsCollapseAfter={0}
        popoverPosition={PopoverPosition.bottom}
        isLoading={isLoading}
        onClick={isOpenable ? () => handleSyncStatus(() => navigate(path), id) : undefined}
      />
      <CancelAlert isOpen={isAsking} onDismiss={() => setIsAsking(false)} onConfirm={cancel} label={label} />
    </>
  )
}
