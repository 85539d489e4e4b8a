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
  /** Without one the title bar has no caption. */
  title?: string
  /** Names the browser's tab; the title when absent. */
  tabTitle?: string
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
  /** The name, with what belongs to it: below the picture on narrow windows, above the text on wide ones. */
  heading?: ReactNode
  /** Follows the header in the side column. */
  sideChildren?: ReactNode
  /** The page's buttons. */
  actions?: ReactNode
}

interface SideBottomSection {
  /** Ends the side column; on narrow windows, the page. */
  sideBottomSection?: ReactNode
}

interface NotificationContent {
  /** Opens the main column; on narrow windows, the page. */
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

/** Shows its children on one kind of windows only. */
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

/** The details of one thing: its picture and first words in the side column, the rest beside them. */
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
