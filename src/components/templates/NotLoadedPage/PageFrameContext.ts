import { createContext, type ReactNode } from 'react'

const withoutFrame = (content: ReactNode) => content

/** Wraps content that has no page frame of its own in one. Provided by the app frame. */
export const PageFrameContext = createContext({
  /** With back and menu buttons. */
  drawPageFrame: withoutFrame,
  /** With the title bar of a service's first page. */
  drawWaitingFrame: withoutFrame,
})
