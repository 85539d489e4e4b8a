/*
 * Runs the comparison on a table of answer pairs. The rows cover differences that must be ignored,
 * such as another order or empty entries, and differences that must count, such as another
 * comment.
 */
import { expect, test } from 'vitest'
import type { AuditQuestionResponse } from '../types/Audits'
import { isSameAnswer } from './isSameAnswer'

/**
 * Only the size varies, so it alone has to tell two photos apart.
 */
const photo = (size: number) => [{ name: 'image.jpg', mimeType: 'image/jpeg', size, documentBody: 'data:,' }]

// The first two columns fill the title. A response with nothing but a question id counts as no
// response, so it equals null.
test.each<[string, boolean, AuditQuestionResponse[] | null, AuditQuestionResponse[] | null]>([
  [
    'choices that come back as a list, in an order of its own',
    true,
    [{ questionId: 'a', response: '["N/A","Yes"]' }],
    [{ questionId: 'a', response: ['Yes', 'N/A'] }],
  ],
  [
    'questions in another order, with nothing for an empty text',
    true,
    [
      { questionId: 'a', response: '', additionalComment: '', attachments: [] },
      { questionId: 'b', response: '4' },
    ],
    [{ questionId: 'b', response: '4' }],
  ],
  ['two that say nothing', true, [{ questionId: 'a' }], null],
  [
    'two photos that the phone calls alike',
    false,
    [{ questionId: 'a', attachments: photo(1) }],
    [{ questionId: 'a', attachments: photo(2) }],
  ],
  [
    'another comment',
    false,
    [{ questionId: 'a', response: 'Yes' }],
    [{ questionId: 'a', response: 'Yes', additionalComment: 'Wet' }],
  ],
])('%s: the same is %s', (_what, expected, one, other) => expect(isSameAnswer(one, other)).toBe(expected))
