/*
 * Draws the dialog with its header, content and footer, and looks after its focus and its end. The
 * buttons call `close`, which only changes the state of the layer above. When that layer unmounts
 * the sheet, the cleanup of an effect calls `onGone`, so a button, Escape and the backdrop all end
 * in the same report.
 */
import { createElement, useEffect, useEffectEvent, useRef, type ReactNode } from 'react'
import { Dialog } from 'react-aria-components/Dialog'
import { ChevronLeftIcon } from '@/assets/icons/legacy/ChevronLeftIcon'
import { CrossIcon } from '@/assets/icons/legacy/CrossIcon'
import { IconButton } from '@/components/atoms/IconButton/IconButton'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import styles from './Modal.module.css'

/**
 * In milliseconds, counted from the mounting of the sheet.
 */
const TITLE_FOCUS_DELAY = 1000

export interface ModalSheetProps {
  title?: ReactNode
  children?: ReactNode
  /** Shown below the scrolling content. */
  footer?: ReactNode
  contentClassName?: string
  /**
   * Without the cross, the other ways to close the modal still work.
   */
  crossButtonDismiss?: boolean
  /**
   * Adds a chevron that calls `close`, just as the cross does.
   */
  leftButtonGoBack?: boolean
  /**
   * Comes before the chevron; both can be shown together.
   */
  leftButton?: ReactNode
  'data-cy'?: string
  'data-testid'?: string
}

interface ModalSheetState {
  id: string
  close: () => void
  onGone: () => void
}

/** The modal's dialog element, mounted only while it is visible. */
export function ModalSheet({
  title,
  children,
  footer,
  contentClassName,
  crossButtonDismiss = true,
  leftButtonGoBack = false,
  leftButton,
  'data-cy': dataCy,
  'data-testid': testId,
  id,
  close,
  onGone,
}: ModalSheetProps & ModalSheetState) {
  const label = useLabel()
  // With the id `m1`, the heading is `m1-title` and names the dialog, and the hidden copy is
  // `m1-title-label` and describes it. The id therefore has to be unique in the page.
  const titleId = `${id}-title`
  const dialog = useRef<HTMLElement>(null)
  const titleLabel = useRef<HTMLDivElement>(null)

  // Moves the focus to the title, for screen readers, unless the user has already focused an element inside.
  useEffect(() => {
    const timer = setTimeout(() => {
      // Right after opening, the dialog element itself has the focus. If the user is in a field by
      // now, `activeElement` is that field and the focus stays there.
      if (document.activeElement === dialog.current) titleLabel.current?.focus()
    }, TITLE_FOCUS_DELAY)
    return () => clearTimeout(timer)
  }, [])

  // The effect below is set up once, but has to call the newest `onGone`. The one from the first
  // render would still see the modal as shown and would skip `onDismiss`.
  const reportGone = useEffectEvent(onGone)
  useEffect(() => () => reportGone(), [])

  return (
    <Dialog
      ref={dialog}
      id={id}
      className={classNames('modal', styles.dialog)}
      data-cy={dataCy}
      data-testid={testId}
      aria-labelledby={titleId}
      aria-describedby={`${titleId}-label`}
      render={section => createElement('section', { ...section, 'aria-modal': true })}
    >
      <header className={styles.header}>
        <Title tag={TitleTag.H1} id={titleId} className={styles.title}>
          {title}
        </Title>
        <div ref={titleLabel} id={`${titleId}-label`} className="sr-only" tabIndex={-1}>
          {title}
        </div>
        <div className={styles.start}>
          {leftButton}
          {leftButtonGoBack && (
            <IconButton icon={ChevronLeftIcon} aria-label={label('go back button')} onClick={close} />
          )}
        </div>
        <div className={styles.end}>
          {crossButtonDismiss && (
            <IconButton
              icon={CrossIcon}
              aria-label={label('close')}
              onClick={close}
              data-testid={partId(testId, 'button-close')}
            />
          )}
        </div>
      </header>
      <div className={classNames(styles.content, contentClassName)}>{children}</div>
      {footer && <footer className={styles.footer}>{footer}</footer>}
    </Dialog>
  )
}
