/*
 * Connects the attachments of one answer to their form field. Until the stored files have been
 * read, a skeleton with a disabled button takes the place of the list, so nothing can be attached
 * in the meantime. After that, `Attachments` shows the field's files and reports changes straight
 * to the form; in a disabled question it is read-only.
 */
import { useController } from 'react-hook-form'
import { EditionImageIcon } from '@/assets/icons/legacy/EditionImageIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import { AttachmentsSkeleton } from '@/components/molecules/Attachments/AttachmentsSkeleton'
import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { Size } from '@/config/constants'
import { useIsOnline } from '@/helpers/hooks/useIsOnline'
import type { Label } from '@/helpers/hooks/useLabel'
import { getImageSrcFromId } from '@/helpers/images/images.helper'
import { toast } from '@/telemetry/toast'
import { maxFileNameLength, maxFileNum, maxFileSize } from '../../config'
import { toastLook } from '../../helpers/toastLook'
import type { AnswerControl } from './QuestionComponent.types'

const imageOptimizationOptions = {
  maxWidthOrHeight: 2560,
  startingQuality: 90,
  minimumQuality: 50,
  qualitySteps: 10,
}
/**
 * One shared array, so an empty field passes the same reference on every render instead of a new
 * `[]`.
 */
const noFiles: FileAttachment[] = []

interface QuestionAttachmentsProps {
  /** The field's name. */
  name: string
  control: AnswerControl
  disabled: boolean
  /** Whether the stored files are still being read. */
  isUnread: boolean
  label: Label
}

export function QuestionAttachments({ name, control, disabled, isUnread, label }: QuestionAttachmentsProps) {
  const { field } = useController({ control, name })
  const isOnline = useIsOnline()
  // The field is undefined until files have been set.
  const files = (field.value as FileAttachment[] | undefined) ?? noFiles
  // Applies to a disabled question while offline, as soon as one file has no `data`. With two
  // files, one of them without `data`, a click on either is answered by the message. If all have
  // `data`, or the device is online, no click handler is passed.
  const isOutOfReach = disabled && !isOnline && files.some(({ data }) => !data)

  // The fixed id lets repeated clicks refer to the same toast.
  const showOutOfReach = () =>
    toast.error(label('Ref: attachment preview error'), {
      ...toastLook,
      toastId: 'attachment-preview-error-toast',
    })

  const addButton = (
    <Button look={ButtonLook.SECONDARY} size={Size.SMALL} fullWidth disabled={isUnread}>
      {label('Ref: add attachment')}
    </Button>
  )

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (isUnread) return <AttachmentsSkeleton>{addButton}</AttachmentsSkeleton>
  return (
    <Attachments
      attachments={files}
      attach={field.onChange}
      maxFilesNum={maxFileNum}
      {...{ maxFileSize, maxFileNameLength, imageOptimizationOptions }}
      readOnly={disabled}
      closeButtonNotVisible={disabled}
      getImage={getImageSrcFromId}
      handleAttachmentClick={isOutOfReach ? showOutOfReach : undefined}
      imagePlaceholder={<EditionImageIcon aria-hidden width={32} height={32} />}
    >
      {addButton}
    </Attachments>
  )
}
