import { type ComponentProps, useState } from 'react'
import { Alert } from '@/components/molecules/Alert/Alert'
import { Notification } from '@/components/molecules/Notification/Notification'
import type { Label } from '@/helpers/hooks/useLabel'

interface DeletableNoticeProps extends ComponentProps<typeof Notification> {
  /** The name of what is deleted. */
  name: string
  onDelete: () => unknown
  label: Label
}

/** A notice with a button that deletes what it is about, once the user has confirmed it. */
export function DeletableNotice({ name, onDelete, label, actions = [], ...notice }: DeletableNoticeProps) {
  const [isAsking, setIsAsking] = useState(false)
  return (
    <>
      <Notification
        {...notice}
        actions={[...actions, { children: label('Delete'), onClick: () => setIsAsking(true) }]}
      />
      <Alert
        isOpen={isAsking}
        onDismiss={() => setIsAsking(false)}
        header={label('Delete')}
        message={name}
        buttons={[{ text: label('cancel') }, { text: label('confirm'), handler: onDelete }]}
      />
    </>
  )
}
