import type { ReactNode } from 'react'
import { DefaultContentImage } from '@/assets/pictures/DefaultContentImage'
import { useImage } from '@/helpers/hooks/useImage'
import { Photo } from './Photo'

interface ItemPictureProps {
  imageId?: string | null | undefined
  title: string
  /** Shown if the item has no image, or if it can't be had. */
  standIn?: ReactNode
}

export const ItemPicture = ({
  imageId,
  title,
  standIn = <DefaultContentImage aria-hidden />,
}: ItemPictureProps) => <Photo src={useImage(imageId)} title={title} standIn={standIn} />
