/*
 * Shows an image as a button and, once pressed, the same image in a modal. The press turns the
 * toggle on. The modal closes by itself and calls `onDismiss` when it has gone, which turns the
 * toggle off so that the next press can open it again.
 */
import { useId, type SyntheticEvent } from 'react'
import { MagnifierIcon } from '@/assets/icons/legacy/MagnifierIcon'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'
import { Modal } from '../Modal/Modal'
import styles from './Picture.module.css'

interface PictureProps {
  src: string
  title?: string
  /**
   * The width and height apply to the button around the image; React takes a number as pixels.
   */
  width?: string | number
  height?: string | number
  className?: string
  /**
   * Called when the small image fails to load; the one in the modal does not report it.
   */
  onError?: () => void
  'data-cy'?: string
  'data-testid'?: string
}

/**
 * Runs when the large image has loaded, as its size is unknown before. An image wider than the
 * modal is scrolled to its middle, and `nearest` moves it up or down no more than needed.
 */
const showCenter = ({ currentTarget }: SyntheticEvent) =>
  currentTarget.scrollIntoView({ inline: 'center', block: 'nearest' })

/** An image that opens at full size when pressed. */
export function Picture({
  src,
  title = '',
  width,
  height,
  className,
  onError,
  'data-cy': dataCy = 'picture',
  'data-testid': testId = 'picture',
}: PictureProps) {
  const label = useLabel()
  const modalId = useId()
  const { state: isOpen, toggleOn, toggleOff } = useToggle()
  const zoom = label('Ref: Zoom')
  return (
    <>
      <button
        type="button"
        className={classNames(styles.wrapper, className)}
        style={{ width, height }}
        aria-label={title || zoom}
        onClick={toggleOn}
        data-cy={dataCy}
        data-testid={testId}
      >
        <img src={src} alt={title} className="fadeIn" draggable={false} onError={onError} />
        <span className={styles.band}>
          <MagnifierIcon aria-hidden width={20} height={20} /> <span className={styles.zoom}>{zoom}</span>
        </span>
      </button>
      <Modal
        id={modalId}
        isOpen={isOpen}
        title={title}
        contentClassName={styles.zoomed}
        onDismiss={toggleOff}
        data-testid="picture-modal"
      >
        <img src={src} alt={title} draggable={false} onLoad={showCenter} />
      </Modal>
    </>
  )
}
