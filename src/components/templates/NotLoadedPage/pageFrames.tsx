import type { ReactNode } from 'react'
import { DefaultPage } from '../DefaultPage/DefaultPage'
import { SimplePage } from '../SimplePage/SimplePage'
import { CAPTION_TYPE, TitleBar } from '../TitleBar/TitleBar'

/** The values of `PageFrameContext`. They have no title, which is not known before the page has loaded. */
export const pageFrames = {
  drawPageFrame: (content: ReactNode) => (
    <DefaultPage
      titleBar={
        <TitleBar>
          <TitleBar.Navigation caption={{ captionType: CAPTION_TYPE.DISPLAY_PAGE_TITLE }} />
        </TitleBar>
      }
    >
      {content}
    </DefaultPage>
  ),
  drawWaitingFrame: (content: ReactNode) => (
    <SimplePage title="" hasBackLink={false}>
      {content}
    </SimplePage>
  ),
}
