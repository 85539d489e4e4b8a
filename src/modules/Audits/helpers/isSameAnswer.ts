import type { AuditQuestionResponse } from '../types/Audits'
import { readChoices } from './answerFields'

type Responses = AuditQuestionResponse[] | null | undefined

/** Converts answers from this device and from the server to the same form, so that they can be compared. */
const toEntries = (responses: Responses) =>
  (responses ?? [])
    .map(({ questionId, response, additionalComment, attachments }) => {
      const files = attachments?.map(({ name, size }) => `${name} ${size}`) ?? []
      return [questionId, ...readChoices(response ?? '').toSorted(), additionalComment ?? '', ...files]
    })
    .filter(([, ...entered]) => entered.some(Boolean))
    .map(entry => JSON.stringify(entry))
    .toSorted()

/** Whether two answers to an audit have the same content, so that one of them can be dropped. */
export const isSameAnswer = (one: Responses, other: Responses) =>
  toEntries(one).join('\n') === toEntries(other).join('\n')
