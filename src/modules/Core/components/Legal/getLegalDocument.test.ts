/*
 * Checks which document id `getLegalDocument` picks and whether it reports an acknowledgement as
 * due, on the web and in the phone app. The pending ids are not written by hand:
 * `checkDocsToAcknowledge` derives them from the same fixtures, so the two functions are tested
 * together. The native bridge is replaced by a switch that each case of the table sets before it
 * calls them.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { LegalDocType } from '../../config'
import { checkDocsToAcknowledge } from '../../helpers/legalChecks'
import { getLegalDocument } from './getLegalDocument'

/**
 * Vitest moves `vi.mock` above the imports, so the object that its factory uses must be hoisted
 * too. The mock reads `isOn` at each call, which lets a test change the device afterwards.
 */
const phone = vi.hoisted(() => ({ isOn: false }))
vi.mock('@/native', () => ({ bridge: { isNative: () => phone.isOn } }))

const TERMS = 224960000
const PRIVACY = 224960001
const SALES = 224960002

/**
 * Terms and policy both occur twice, so that a pending document (the first of its type) can be
 * told from the current one (the last).
 */
const documents = [
  { id: 'first terms', type: { value: TERMS } },
  { id: 'first policy', type: { value: PRIVACY } },
  { id: 'last terms', type: { value: TERMS } },
  { id: 'last policy', type: { value: PRIVACY } },
  { id: 'sales', type: { value: SALES } },
]
const acknowledge = (documentId: string, value: number, acknowledgedOn: string) => ({
  documentId,
  type: { value },
  acknowledgedOn,
})
/**
 * 'last policy' is acknowledged but 'first policy' is not, which leaves the policy pending. The
 * two terms differ by a year, to show that the newer acknowledgement wins.
 */
const acknowledgements = [
  acknowledge('old terms', TERMS, '2026-02-01'),
  acknowledge('older terms', TERMS, '2025-02-01'),
  acknowledge('last policy', PRIVACY, '2026-02-01'),
]

// The phone cases leave the switch on; without this reset they would decide the device for the
// tests that follow.
beforeEach(() => {
  phone.isOn = false
})

test.each([
  ['web', 'privacy_policy', 'current', 'first policy', true],
  ['web', 'privacy_policy', 'acknowledged', 'last policy', false],
  ['web', 'terms_of_use', 'current', 'last terms', false],
  ['web', 'terms_of_use', 'acknowledged', 'old terms', false],
  ['phone', 'terms_of_use', 'current', 'first terms', true],
  ['phone', 'terms_of_use', 'acknowledged', 'last terms', false],
  ['phone', 'terms_of_sales', 'current', 'sales', false],
] as const)(
  'on the %s the %s, version "%s", are the %s; to be acknowledged: %s',
  (device, type, version, documentId, isDue) => {
    phone.isOn = device === 'phone'
    const pending = checkDocsToAcknowledge({ documents, acknowledgements })
    expect(getLegalDocument({ docsList: documents, acknowledgements, type, version, ...pending })).toEqual({
      documentId,
      shouldAcknowledge: isDue,
      isAcknowledgeAfterLegalDocModification: isDue,
    })
  },
)

// In the reversed list 'last policy' comes first and is already acknowledged, so nothing is
// pending although 'first policy' never was.
test('of two documents of one type only the first has to be acknowledged', () => {
  const reversed = documents.toReversed()
  const pending = checkDocsToAcknowledge({ documents: reversed, acknowledgements })
  expect(pending.privacyPolicyToAcknowledge).toBeUndefined()
})

// Two of these names exist on every ordinary object, so a lookup in a plain table would find an
// inherited value instead of `undefined`.
test.each(['secrets', 'constructor', '__proto__'])('there is no document of the type "%s"', type => {
  const selection = { docsList: documents, acknowledgements, type: type as LegalDocType, version: 'current' }
  expect(getLegalDocument(selection)).toMatchObject({ documentId: undefined, shouldAcknowledge: false })
})
