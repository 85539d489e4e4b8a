import { startTransition, useEffect, useState } from 'react'
import { flushSync } from 'react-dom'
import type { AuditQuestion } from '../types/Audits'

/** More than fit on a screen. */
const FIRST_COUNT = 4

/** Renders the first questions at once and the rest in a transition, as an audit may have dozens. */
export function useFirstQuestions(questions: AuditQuestion[]) {
  const [areAllRendered, setAllRendered] = useState(false)
  useEffect(() => startTransition(() => setAllRendered(true)), [])
  return {
    questions: areAllRendered ? questions : questions.slice(0, FIRST_COUNT),
    /** To be called before validation, which ignores questions that have not been rendered. */
    renderAll: () => flushSync(() => setAllRendered(true)),
  }
}
