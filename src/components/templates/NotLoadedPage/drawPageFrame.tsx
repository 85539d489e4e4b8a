import type { ReactNode } from 'react'
import { DefaultPage } from '../DefaultPage/DefaultPage'
import { CAPTION_TYPE, TitleBar } from '../TitleBar/TitleBar'

/** A page frame with back and menu buttons but without a title, which is not known if the page failed to load. */
export const drawPageFrame = (content: ReactNode) => (
  <DefaultPage
    titleBar={
      <TitleBar>
        <TitleBar.Navigation caption={{ captionType: CAPTION_TYPE.DISPLAY_PAGE_TITLE }} />
      </TitleBar>
    }
  >
    {content}
  </DefaultPage>
)
