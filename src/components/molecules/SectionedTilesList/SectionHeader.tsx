/*
 * Renders the heading of one section, either as a button that folds the section or as a plain
 * title. It holds no open state: a click goes out through `onToggle`, and the new `isOpen` comes
 * back as a prop. After that change it scrolls the heading into place, for which it keeps its own
 * ref beside the caller's `titleRef`.
 */
import { useRef, type MouseEvent, type ReactNode, type Ref } from 'react'
import { ChevronDown24Icon } from '@/assets/icons/legacy/ChevronDown24Icon'
import { ChevronUp24Icon } from '@/assets/icons/line/ChevronUp24Icon'
import { classNames } from '@/helpers/classNames'
import { getScrollBehavior } from '@/helpers/getScrollBehavior'
import styles from './SectionedTilesList.module.css'

interface SectionHeaderProps {
  sectionKey: string
  title: string
  icon: ReactNode
  /**
   * Undefined hides the number; the check is against undefined, so a 0 would still be shown.
   */
  itemNumber: number | undefined
  /**
   * True for a button that opens and closes the section, false for a title that is not sticky, undefined for a sticky
   * title.
   */
  isCollapsible: boolean | undefined
  isOpen: boolean
  /**
   * Goes to the span with the section's id, not to the heading, whose own ref is used for
   * scrolling.
   */
  titleRef: Ref<HTMLElement> | undefined
  /** Undefined for sub-sections. */
  onToggle: (() => void) | undefined
}

export function SectionHeader(props: SectionHeaderProps) {
  const { sectionKey, title, icon, itemNumber, isCollapsible, isOpen, titleRef, onToggle } = props
  const header = useRef<HTMLHeadingElement>(null)
  const text = (
    <span id={`section_title_${sectionKey}`} ref={titleRef} className={styles.title}>
      {icon}
      <span>{title}</span>{' '}
      {itemNumber !== undefined && <span className={styles.number}>{`• ${itemNumber}`}</span>}
    </span>
  )

  // `isOpen` in here is the value from before the click, also inside the frame callback: true
  // means that the section is now closing.
  const toggle = (event: MouseEvent) => {
    if (!onToggle) return
    onToggle()
    // A click's `detail` is its click count, and 0 if the keyboard caused it. So opening by
    // keyboard doesn't scroll.
    const isByPointer = event.detail > 0
    // Scrolling has to wait until React has drawn the section in its new height, or it would aim
    // at the old layout.
    requestAnimationFrame(() => {
      // After collapsing a long section from its middle, the header would otherwise be off-screen.
      if (isOpen) header.current?.scrollIntoView({ block: 'nearest' })
      else if (isByPointer) header.current?.scrollIntoView({ block: 'center', behavior: getScrollBehavior() })
    })
  }

  return (
    <h2
      ref={header}
      className={classNames(
        styles.header,
        !onToggle && styles.subHeader,
        isCollapsible !== false && styles.sticky,
      )}
    >
      {isCollapsible ? (
        <button type="button" className={styles.toggle} aria-expanded={isOpen} onClick={toggle}>
          {text}
          {isOpen ? (
            <ChevronUp24Icon aria-label="collapse" data-cy="section-expanded-icon" />
          ) : (
            <ChevronDown24Icon aria-label="expand" data-cy="section-collapsed-icon" />
          )}
        </button>
      ) : (
        text
      )}
    </h2>
  )
}
