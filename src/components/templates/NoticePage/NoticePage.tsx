/*
 * Builds a full page around one message: texts and actions in the main column, a picture in the
 * complementary one. The type selects the mark above the texts and the fallback picture, while
 * each text is drawn only if it was given. Frame props that the notice doesn't use itself pass
 * through to `SimplePage`, which is told the id of the result heading so that the two stay linked.
 */
import type { ReactNode } from 'react'
import { CheckCirclefillIcon } from '@/assets/icons/line/CheckCirclefillIcon'
import { DefaultSuccessIllustration } from '@/assets/illustrations/DefaultSuccessIllustration'
import { DeviceErrorIllustration } from '@/assets/illustrations/DeviceErrorIllustration'
import { Button, type ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import { ActionsBar } from '../ActionsBar/ActionsBar'
import { Column } from '../Column/Column'
import { Container } from '../Container/Container'
import { RESULT_HEADING, ResultHeading } from '../ResultColumns/ResultHeading'
import { SimplePage, type SimplePageProps } from '../SimplePage/SimplePage'
import styles from './NoticePage.module.css'

/**
 * The constant and the type below share a name, so one import serves both `NoticeType.ERROR` as a
 * value and `NoticeType` as the union of the two strings.
 */
export const NoticeType = { SUCCESS: 'SuccessNotice', ERROR: 'ErrorNotice' } as const
export type NoticeType = (typeof NoticeType)[keyof typeof NoticeType]

interface NoticeAction {
  /**
   * Also serves as the React key of the button, so two actions of one page need different labels.
   */
  label: string
  action: () => unknown
  look?: ButtonLook
  loading?: boolean
}

/**
 * Limits what callers can set on the frame. The heading id is left out because the notice sets it
 * itself.
 */
interface NoticePageProps extends Pick<
  SimplePageProps,
  | 'tabTitle'
  | 'hasBackLink'
  | 'withNavBar'
  | 'withTitleBar'
  | 'hideAccountWidget'
  | 'hideNotificationsWidget'
  | 'hideAllWidgets'
> {
  /** The prefix of the texts' test ids. */
  id?: string
  /**
   * Without a type, the brand mark stands above the texts, and the picture falls back to the
   * success illustration.
   */
  type?: NoticeType
  /**
   * Goes to the page frame, unlike `title`, which is the heading of the message itself.
   */
  pageTitle?: string
  title?: ReactNode
  subtitle?: ReactNode
  /**
   * Drawn inside a `<p>`, so it should hold text or inline elements. Blocks such as a `<div>` or a
   * list fit in `note` or `children`.
   */
  content?: ReactNode
  /** A smaller text below the content. */
  note?: ReactNode
  /** The illustration beside the notice in wide windows. */
  img?: ReactNode
  /**
   * An empty list, the default, leaves out the whole bar and not just its buttons.
   */
  actions?: NoticeAction[]
  /**
   * Drawn below the note and above the actions.
   */
  children?: ReactNode
}

/** A page that only shows a message. */
export function NoticePage({
  id,
  type,
  pageTitle = '',
  title,
  subtitle,
  content,
  note,
  img,
  actions = [],
  children,
  hasBackLink = false,
  ...page
}: NoticePageProps) {
  // Used twice: for the illustration among the texts and for the fallback picture beside them,
  // which `img` can replace.
  const isError = type === NoticeType.ERROR
  return (
    <SimplePage {...page} headingId={RESULT_HEADING} title={pageTitle} hasBackLink={hasBackLink}>
      <Container.Centered>
        <Column.Main>
          <div id="notice_container" className={styles.texts}>
            {!type && <span className={classNames('brandMark halo', styles.mark)} aria-hidden />}
            {type === NoticeType.SUCCESS && (
              <CheckCirclefillIcon width={72} height={72} className="icon_success_filled halo" />
            )}
            {isError && <DeviceErrorIllustration className={styles.narrowOnly} />}
            {(title || subtitle) && (
              <hgroup className={styles.headings}>
                {title && <ResultHeading data-testid={partId(id, 'notice-title')}>{title}</ResultHeading>}
                {subtitle && (
                  <Title tag={TitleTag.H2} data-testid={partId(id, 'notice-subtitle')}>
                    {subtitle}
                  </Title>
                )}
              </hgroup>
            )}
            {content && (
              <p className="bodySBold" data-testid={partId(id, 'notice-content')}>
                {content}
              </p>
            )}
            {note && (
              <div className="bodySDefault" data-testid={partId(id, 'notice-note')}>
                {note}
              </div>
            )}
            {children}
          </div>
          {actions.length > 0 && (
            <ActionsBar className={styles.actions}>
              {actions.map(({ label, action, look, loading }) => (
                <Button key={label} look={look} loading={loading} onClick={action}>
                  {label}
                </Button>
              ))}
            </ActionsBar>
          )}
        </Column.Main>
        <Column.Complementary>
          <div className={styles.picture}>
            {img ?? (isError ? <DeviceErrorIllustration /> : <DefaultSuccessIllustration />)}
          </div>
        </Column.Complementary>
      </Container.Centered>
    </SimplePage>
  )
}
