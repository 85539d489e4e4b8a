import type { ReactNode } from 'react'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { useLabel } from '@/helpers/hooks/useLabel'
import { isExternalUrl } from '@/helpers/misc/urls'
import { BottomBar, type BottomBarConfig } from '../BottomBar/BottomBar'
import { DefaultPage } from '../DefaultPage/DefaultPage'
import { PageWidgets } from '../TitleBar/PageWidgets'
import { CAPTION_TYPE, TitleBar } from '../TitleBar/TitleBar'
import { GrowingFrame } from './GrowingFrame'
import styles from './PageWithIframe.module.css'

interface PageWithIframeProps {
  title?: string
  hideBackButton?: boolean
  /** The external page. Only http and https URLs are shown. */
  iFrameUrl?: string
  /** For pages that are not trusted: they can't navigate the whole tab. */
  isForeign?: boolean
  onIFrameLoad?: () => void
  bottomBar?: BottomBarConfig
  /** Shown below the frame. */
  children?: ReactNode
}

/** An external page in a frame, below the usual title bar. */
export function PageWithIframe({
  title,
  hideBackButton,
  iFrameUrl,
  isForeign,
  onIFrameLoad,
  bottomBar,
  children,
}: PageWithIframeProps) {
  const label = useLabel()
  const titleBar = (
    <TitleBar>
      <TitleBar.Navigation
        caption={{ title, hideBackButton, captionType: CAPTION_TYPE.DISPLAY_PAGE_TITLE }}
      />
      <PageWidgets />
    </TitleBar>
  )
  const frame = isExternalUrl({ to: iFrameUrl }) ? (
    <GrowingFrame src={iFrameUrl!} title={title} isForeign={isForeign} onLoad={onIFrameLoad} />
  ) : (
    <InfoMessage title={label('Something went wrong, data not loaded')} />
  )
  return (
    <DefaultPage titleBar={titleBar}>
      <div className={styles.iframePage}>
        <div className={styles.iframeInner}>
          {iFrameUrl && frame}
          {children}
        </div>
        {bottomBar && <BottomBar bottomBar={bottomBar} />}
      </div>
    </DefaultPage>
  )
}
