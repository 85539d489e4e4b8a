import { createContext, type ReactNode } from 'react'

/** Surrounds a page that brings no frame of its own with the ways out of it; the app frame fills it in. */
export const PageFrameContext = createContext((content: ReactNode) => content)
