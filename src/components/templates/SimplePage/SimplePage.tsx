import type { ReactNode } from 'react'
import { useAppSelector } from '@/store/hooks'
import type { ActionsBarAction } from '../BottomBar/ActionButtons'
import { BottomBarType } from '../BottomBar/BottomBar'
import { DefaultPage, type DefaultPageProps } from '../DefaultPage/DefaultPage'
import { PageWidgets } from '../TitleBar/PageWidgets'
import { CAPTION_TYPE, TitleBar } from '../TitleBar/TitleBar'

export interface SimplePageProps extends Omit<DefaultPageProps, 'titleBar' | 'bottomBar'> {
  /** Without one the title bar has no caption. */
  title?: string | null
  hasBackLink?: boolean
  /** Where the back button goes; the page before this one when absent. */
  backButtonCustomPath?: string
  onBackButtonClick?: () => void
  /** Names the browser's tab; the title when absent. */
  tabTitle?: string
  tabTitleWithoutAppName?: boolean
  withTitleBar?: boolean
  hideAllWidgets?: boolean
  hideNotificationsWidget?: boolean
  hideAccountWidget?: boolean
  actions?: ActionsBarAction[]
  /** Stands above the actions. */
  actionsBarTopContent?: ReactNode
}

/** The template of most screens: a title, the content and a bar of actions. */
export function SimplePage({
  title,
  hasBackLink = true,
  backButtonCustomPath,
  onBackButtonClick,
  tabTitle,
  tabTitleWithoutAppName,
  withTitleBar = true,
  hideAllWidgets = false,
  hideNotificationsWidget = false,
  hideAccountWidget = false,
  actions,
  actionsBarTopContent,
  ...page
}: SimplePageProps) {
  const shouldSelectSite = useAppSelector(state => state.Core.access.shouldSelectSiteContext)

  const caption = {
    title,
    hideBackButton: !hasBackLink,
    captionType: CAPTION_TYPE.DISPLAY_PAGE_TITLE,
    backButtonCustomPath,
    onBeforeBack: onBackButtonClick,
  }
  const titleBar = withTitleBar && (
    <TitleBar>
      <TitleBar.Navigation
        caption={title == null ? undefined : caption}
        {...{ tabTitle, tabTitleWithoutAppName }}
      />
      {!hideAllWidgets && (
        <PageWidgets
          hideNotifications={shouldSelectSite || hideNotificationsWidget}
          hideAccount={hideAccountWidget}
        />
      )}
    </TitleBar>
  )

  return (
    <DefaultPage
      {...page}
      titleBar={titleBar}
      bottomBar={{ type: BottomBarType.ACTIONS_BAR, actions, topContent: actionsBarTopContent }}
    />
  )
}
