/*
 * Names the control type that `Questions` takes for its form.
 */
import type { Control } from 'react-hook-form'
import type { AnswerValues } from '../../offline/drafts'

export type AnswerControl = Control<AnswerValues>
