/*
 * Serves legal documents and records which of them each account has acknowledged. Acknowledgements
 * are kept per contact id in the state of the context, and a post adds to the list that the get
 * returns. Both routers get the same routes under their own version.
 */
import type { LegalAcknowledgement } from '@/modules/Core/types/legalDocuments'
import { PEOPLE } from '../data/accounts.ts'
import { findLegalText, LEGAL_DOCUMENTS, toHtml } from '../data/legalDocuments.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { createState } from '../shared/world.ts'

/**
 * Also serves as the check for posted ids: an unknown document is refused before anything is
 * added.
 */
const acknowledge = (documentId: string): LegalAcknowledgement => ({
  documentId,
  acknowledgedOn: '2026-02-01',
  type: LEGAL_DOCUMENTS.find(({ id }) => id === documentId)?.type ?? refuse(404, 'This document is unknown'),
})

const ofAllDocuments = LEGAL_DOCUMENTS.map(({ id }) => acknowledge(id))

/**
 * `acknowledge` needs the real id to find the type. The replaced id follows the spread, so it
 * wins, and the entry no longer matches the current policy.
 */
const ofAnEarlierPolicy = LEGAL_DOCUMENTS.map(({ id, type }) => ({
  ...acknowledge(id),
  documentId: type.name === 'privacy_policy' ? 'the policy of last year' : id,
}))

/**
 * All test users have acknowledged the documents, one of them an earlier version. New accounts have acknowledged none.
 */
const acknowledgementsOf = createState<Record<string, LegalAcknowledgement[]>>({
  ...Object.fromEntries(Object.values(PEOPLE).map(({ contactId }) => [contactId, ofAllDocuments])),
  [PEOPLE.behindOnPolicies.contactId]: ofAnEarlierPolicy,
})

/**
 * `??=` stores the new empty array as well as returning it. With `??`, the first acknowledgement
 * of a new account would be pushed to a list that nobody keeps.
 */
const ownAcknowledgements = (c: GatewayContext) => (acknowledgementsOf(c)[c.var.account.contactId] ??= [])

function readDocument(c: GatewayContext) {
  const id = c.req.param('id') ?? ''
  const text = findLegalText(id) ?? refuse(404, 'This document is unknown')
  return c.json({ id, mimetype: 'text/html', data: Buffer.from(toHtml(text)).toString('base64') })
}

async function addAcknowledgement(c: GatewayContext) {
  const { documentId } = await readBody<{ documentId: string }>(c, 'documentId')
  ownAcknowledgements(c).push(acknowledge(documentId))
  return c.body(null, 202)
}

export const addLegalDocuments: Area = ({ api, tolv }) => {
  for (const [routes, version] of [[api, 'v3'] as const, [tolv, 'v1'] as const]) {
    routes.get(`/${version}/legaldocuments`, signedIn, c => c.json({ documents: LEGAL_DOCUMENTS }))
    // Has to precede `:id`, or `acknowledgements` would be read as a document id.
    routes.get(`/${version}/legaldocuments/acknowledgements`, signedIn, c =>
      c.json({ acknowledgements: ownAcknowledgements(c) }),
    )
    routes.post(`/${version}/legaldocuments/acknowledgements`, signedIn, addAcknowledgement)
    routes.get(`/${version}/legaldocuments/:id`, signedIn, readDocument)
    // Works without `signedIn` because `readDocument` doesn't use the account.
    routes.get(`/${version}/publicdocuments/:id`, readDocument)
  }
}
