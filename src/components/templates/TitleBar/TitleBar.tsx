/*
 * Provides the frame of the title bar and gathers its parts under one name. Callers nest
 * `TitleBar.Navigation` and `TitleBar.Widgets` inside `TitleBar`, and single widgets inside the
 * latter.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './TitleBar.module.css'
import { TitleBarNavigation } from './TitleBarNavigation'
import { TitleBarWidget } from './TitleBarWidget'

export { CAPTION_TYPE } from './TitleBarNavigation'

interface TitleBarProps {
  /** `TitleBar.Navigation` and `TitleBar.Widgets`. */
  children?: ReactNode
  'data-testid'?: string
}

export function TitleBar({ children, 'data-testid': testId = 'title-bar-toolbar' }: TitleBarProps) {
  return (
    <header className={styles.TitleBar}>
      <div className={styles.TitleBar_Toolbar} data-testid={testId}>
        {children}
      </div>
    </header>
  )
}

/**
 * Takes the same props as the bar itself, but with its own default test id.
 */
function Widgets({ children, 'data-testid': testId = 'titlebar-widgets' }: TitleBarProps) {
  return (
    <div className={classNames('screenOnly', styles.TitleBarRight)} data-testid={testId}>
      {children}
    </div>
  )
}

Widgets.displayName = 'Widgets'

// Attached as properties, so that callers need a single import for the bar and its parts.
TitleBar.Navigation = TitleBarNavigation
TitleBar.Widgets = Widgets
TitleBar.Widget = TitleBarWidget
