import { type ReactNode, useState } from 'react'
import { Navigate } from 'react-router'
import type { Tutorial } from '@/helpers/createTutorial'

interface TutorialFirstProps {
  tutorial: Tutorial
  /** The page to open after the tutorial. */
  returnPath: string
  children: ReactNode
}

/** Shows the tutorial first, unless the user has already seen its current content. */
export function TutorialFirst({ tutorial, returnPath, children }: TutorialFirstProps) {
  const [isDue] = useState(tutorial.isDue)
  // Replaces the history entry, because going back from the tutorial would otherwise open it again.
  return isDue ? <Navigate to={tutorial.getPath(returnPath)} replace /> : children
}
