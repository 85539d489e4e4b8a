import type { AuditQuestionResponse } from '../types/Audits'
import { readChoices } from './answerFields'

type Responses = AuditQuestionResponse[] | null | undefined

/** What was entered, question by question, written alike whether it comes from this device or from the server. */
const toEntries = (responses: Responses) =>
  (responses ?? [])
    .map(({ questionId, response, additionalComment, attachments }) => {
      const files = attachments?.map(({ name, size }) => `${name} ${size}`) ?? []
      return [questionId, ...readChoices(response ?? '').toSorted(), additionalComment ?? '', ...files]
    })
    .filter(([, ...entered]) => entered.some(Boolean))
    .map(entry => JSON.stringify(entry))
    .toSorted()

/** Whether two answers to one audit say the same, so that none is lost with the other. */
export const isSameAnswer = (one: Responses, other: Responses) =>
  toEntries(one).join('\n') === toEntries(other).join('\n')
