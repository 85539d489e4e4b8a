import type { ReactNode } from 'react'
import { DefaultPage } from '../DefaultPage/DefaultPage'
import { CAPTION_TYPE, TitleBar } from '../TitleBar/TitleBar'

/** Leads back and to the menu, also where nothing more is known of the page. */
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
