import type { ReactNode } from 'react'
import { useIsWideWindow } from '@/helpers/hooks/useIsWideWindow'
import { ActionsBar } from '../ActionsBar/ActionsBar'
import { Column } from '../Column/Column'
import { Container } from '../Container/Container'
import { DefaultPage } from '../DefaultPage/DefaultPage'
import { PageWidgets } from '../TitleBar/PageWidgets'
import { CAPTION_TYPE, TitleBar } from '../TitleBar/TitleBar'
import { ContentDetailsHeader, type ContentDetailsHeaderProps } from './ContentDetailsHeader'

interface FrameProps {
  /** If undefined, the title bar has neither a title nor a back button. */
  title?: string
  /** The title of the browser tab. Default: `title`. */
  tabTitle?: string
  /** The id of the heading that labels the `<main>` element. Default: the title in the title bar. */
  headingId?: string
  hideBackButton?: boolean
  backButtonCustomPath?: string
  hideDefaultTitleBarWidgets?: boolean
  withNavBar?: boolean
  className?: string
  children?: ReactNode
  'data-testid'?: string
}

interface ContentDetailsPageProps extends FrameProps {
  header?: ContentDetailsHeaderProps
  /** The item's name and related details, below the image in narrow windows and above the text in wide ones. */
  heading?: ReactNode
  /** Shown below the header in the side column. */
  sideChildren?: ReactNode
  /** The page's buttons. */
  actions?: ReactNode
}

interface SideBottomSection {
  /** Shown at the end of the side column; in narrow windows, at the end of the page. */
  sideBottomSection?: ReactNode
}

interface NotificationContent {
  /** Shown at the start of the main column; in narrow windows, at the start of the page. */
  notificationContent?: ReactNode
}

function Frame({
  title,
  tabTitle,
  hideBackButton = false,
  backButtonCustomPath,
  hideDefaultTitleBarWidgets,
  'data-testid': testId = 'content-details-page',
  ...page
}: FrameProps) {
  const captionType = CAPTION_TYPE.DISPLAY_PAGE_TITLE
  const titleBar = (
    <TitleBar>
      <TitleBar.Navigation
        caption={
          title !== undefined ? { title, hideBackButton, captionType, backButtonCustomPath } : undefined
        }
        tabTitle={tabTitle}
      />
      <PageWidgets hideNotifications={hideDefaultTitleBarWidgets} hideAccount={hideDefaultTitleBarWidgets} />
    </TitleBar>
  )
  return <DefaultPage {...page} titleBar={titleBar} data-testid={testId} />
}

/** Renders its children only in wide windows, or only in narrow ones. */
const Only = ({ wide, children }: { wide: boolean; children: ReactNode }) =>
  useIsWideWindow() === wide && children

const getSideColumn = ({ header, heading, sideChildren }: ContentDetailsPageProps) => (
  <Column.Side key="side">
    <ContentDetailsHeader {...header}>
      {header?.children}
      <Only wide={false}>{heading}</Only>
    </ContentDetailsHeader>
    {sideChildren}
  </Column.Side>
)

const getMainContent = ({ heading, children }: ContentDetailsPageProps) => (
  <>
    <Only wide>{heading}</Only>
    {children}
  </>
)

const getColumns = (props: ContentDetailsPageProps) => [
  getSideColumn(props),
  <Column.Main key="main">{getMainContent(props)}</Column.Main>,
  props.actions && <ActionsBar key="actions">{props.actions}</ActionsBar>,
]

/**
 * A page with the details of an item: image and introduction in the side column, all other content in the main column.
 */
export function ContentDetailsPage(props: ContentDetailsPageProps) {
  return (
    <Frame {...props}>
      <Container>{getColumns(props)}</Container>
    </Frame>
  )
}

function WithSideBottomSection({ sideBottomSection, ...props }: ContentDetailsPageProps & SideBottomSection) {
  return (
    <Frame {...props}>
      <Container.WithSideBottomSection sideBottomSection={sideBottomSection}>
        {getSideColumn(props)}
        <Column.Main>
          {getMainContent(props)}
          {props.actions && <ActionsBar inMainColumn>{props.actions}</ActionsBar>}
        </Column.Main>
      </Container.WithSideBottomSection>
    </Frame>
  )
}

function WithNotification({ notificationContent, ...props }: ContentDetailsPageProps & NotificationContent) {
  return (
    <Frame {...props}>
      <Container.WithNotification notificationContent={notificationContent}>
        {getColumns(props)}
      </Container.WithNotification>
    </Frame>
  )
}

function WithAdditionalSections({
  notificationContent,
  sideBottomSection,
  ...props
}: ContentDetailsPageProps & NotificationContent & SideBottomSection) {
  return (
    <Frame {...props}>
      <Container.WithAdditionalSections {...{ notificationContent, sideBottomSection }}>
        {getColumns(props)}
      </Container.WithAdditionalSections>
    </Frame>
  )
}

ContentDetailsPage.displayName = 'ContentDetailsPage'
WithSideBottomSection.displayName = 'ContentDetailsPage.WithSideBottomSection'
WithNotification.displayName = 'ContentDetailsPage.WithNotification'
WithAdditionalSections.displayName = 'ContentDetailsPage.WithAdditionalSections'

ContentDetailsPage.WithSideBottomSection = WithSideBottomSection
ContentDetailsPage.WithNotification = WithNotification
ContentDetailsPage.WithAdditionalSections = WithAdditionalSections
