/*
 * Draws the frame of a home page widget and the parts that go inside it. The parts hang on
 * `Widget` as properties, so a page imports one name and composes the rest as children. They hold
 * no state and don't know of each other, so their order is up to the caller. Each puts the
 * caller's class after its own and falls back to a fixed test id.
 */
import type { ComponentProps, ReactNode } from 'react'
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { BackgroundWidgetDefaultIllustration } from '@/assets/illustrations/BackgroundWidgetDefaultIllustration'
import { Link } from '@/components/atoms/Link/Link'
import { classNames } from '@/helpers/classNames'
import styles from './Widget.module.css'

interface PartProps {
  children?: ReactNode
  className?: string
  'data-testid'?: string
}

/** The frame of a widget on the home page. */
export function Widget({
  id,
  children,
  className,
  'data-testid': testId = 'widget',
}: PartProps & { id?: string }) {
  return (
    <section id={id} className={classNames(styles.widget, className)} data-testid={testId}>
      {children}
    </section>
  )
}

/**
 * The default illustration stands in only for `undefined`: with `null` the header has no picture,
 * though its wrapper stays. The wrapper's test id derives from the header's, so `a` gives
 * `a-illustration`.
 */
function Header({
  illustration = <BackgroundWidgetDefaultIllustration />,
  children,
  className,
  'data-testid': testId = 'widget-header',
}: PartProps & { illustration?: ReactNode }) {
  return (
    <header className={classNames(styles.header, className)} data-testid={testId}>
      <div className={styles.illustration} aria-hidden data-testid={`${testId}-illustration`}>
        {illustration}
      </div>
      {children}
    </header>
  )
}

function WidgetTitle({ children, className, 'data-testid': testId = 'widget-title' }: PartProps) {
  return (
    <div className={classNames(styles.title, className)} data-testid={testId}>
      {children}
    </div>
  )
}

/**
 * Hands the remaining props on to `Link`. The arrow is hidden from screen readers, which get the
 * text alone.
 */
function WidgetLink({
  children,
  className,
  'data-testid': testId = 'widget-link',
  ...link
}: ComponentProps<typeof Link>) {
  return (
    <Link {...link} className={classNames(styles.link, className)} data-testid={testId}>
      <span>{children}</span>
      <NavArrowRightIcon aria-hidden className={styles.arrow} />
    </Link>
  )
}

function Body({ children, className, 'data-testid': testId = 'widget-body' }: PartProps) {
  return (
    <div className={classNames(styles.body, className)} data-testid={testId}>
      {children}
    </div>
  )
}

function Footer({ children, className, 'data-testid': testId = 'widget-footer' }: PartProps) {
  return (
    <footer className={classNames(styles.footer, className)} data-testid={testId}>
      {children}
    </footer>
  )
}

// Without these, React's tools would show the function names, such as `Header` instead of
// `Widget.Header`.
Widget.displayName = 'Widget'
Header.displayName = 'Widget.Header'
WidgetTitle.displayName = 'Widget.Title'
WidgetLink.displayName = 'Widget.Link'
Body.displayName = 'Widget.Body'
Footer.displayName = 'Widget.Footer'

Widget.Header = Header
Widget.Title = WidgetTitle
Widget.Link = WidgetLink
Widget.Body = Body
Widget.Footer = Footer
