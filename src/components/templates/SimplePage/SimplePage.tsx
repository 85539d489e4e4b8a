import type { ReactNode } from 'react'
import { useAppSelector } from '@/store/hooks'
import type { ActionsBarAction } from '../BottomBar/ActionButtons'
import { BottomBarType } from '../BottomBar/BottomBar'
import { DefaultPage, type DefaultPageProps } from '../DefaultPage/DefaultPage'
import { PageWidgets } from '../TitleBar/PageWidgets'
import { CAPTION_TYPE, TitleBar } from '../TitleBar/TitleBar'

export interface SimplePageProps extends Omit<DefaultPageProps, 'titleBar' | 'bottomBar'> {
  /** If undefined, the title bar has neither a title nor a back button. */
  title?: string | null
  hasBackLink?: boolean
  /** The target of the back button. Default: the previous page, or the parent page in a new tab. */
  backButtonCustomPath?: string
  onBackButtonClick?: () => void
  /** The title of the browser tab. Default: `title`. */
  tabTitle?: string
  tabTitleWithoutAppName?: boolean
  withTitleBar?: boolean
  hideAllWidgets?: boolean
  hideNotificationsWidget?: boolean
  hideAccountWidget?: boolean
  actions?: ActionsBarAction[]
  /** Shown above the actions. */
  actionsBarTopContent?: ReactNode
}

/** The template of most pages: a title bar, content and a bar of actions. */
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
