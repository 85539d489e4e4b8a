import { type ReactNode, useState } from 'react'
import { Navigate } from 'react-router'
import type { Tutorial } from '@/helpers/createTutorial'

interface TutorialFirstProps {
  tutorial: Tutorial
  /** Where the tutorial leads back to. */
  returnPath: string
  children: ReactNode
}

/** A page that the user sees only after the tutorial's current content. */
export function TutorialFirst({ tutorial, returnPath, children }: TutorialFirstProps) {
  const [isDue] = useState(tutorial.isDue)
  // Takes the page's place in the history, or the way back from the tutorial would lead into it again.
  return isDue ? <Navigate to={tutorial.getPath(returnPath)} replace /> : children
}
