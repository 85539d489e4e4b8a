import { startTransition, useEffect, useState } from 'react'
import { flushSync } from 'react-dom'
import type { AuditQuestion } from '../types/Audits'

/** More than a screen holds. */
const AT_ONCE = 8

/** An audit has dozens of questions: those that the user sees first can be answered while the others are being drawn. */
export function useFirstQuestions(questions: AuditQuestion[]) {
  const [areAllDrawn, setAllDrawn] = useState(false)
  useEffect(() => startTransition(() => setAllDrawn(true)), [])
  return {
    questions: areAllDrawn ? questions : questions.slice(0, AT_ONCE),
    /** To be called before the answers are checked: only a drawn question is known to be required. */
    drawAll: () => flushSync(() => setAllDrawn(true)),
  }
}
