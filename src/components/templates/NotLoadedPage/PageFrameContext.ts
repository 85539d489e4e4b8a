import { createContext, type ReactNode } from 'react'

/** Wraps content that has no page frame of its own in one with back and menu buttons. Provided by the app frame. */
export const PageFrameContext = createContext((content: ReactNode) => content)
