import { createContext } from 'react'

/** True within the frame that is shown until a page itself is there. */
export const IsWaitingContext = createContext(false)
