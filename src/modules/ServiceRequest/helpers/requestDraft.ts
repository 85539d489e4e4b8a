import { history } from '@/helpers/history'
import type { ServiceRequestForm } from '../types/serviceRequestForm'

export interface RequestDraft {
  /** Whose request it is, for which site and on which pages; for any other a new draft starts. */
  owner: string
  /** What the pages' paths begin with. */
  path: string
  /** Only what the user has entered. */
  entries: Partial<ServiceRequestForm>
  /** The place came from an asset's code, and stays. */
  isPlaceLocked: boolean
  /** The asset's code in the page's address that has been read already. */
  readCode?: string
  isSending: boolean
}

const createDraft = (owner = '', path = ''): RequestDraft => ({
  owner,
  path,
  entries: {},
  isPlaceLocked: false,
  isSending: false,
})

/** Lives outside the screens, which are built anew whenever the user's data is loaded again. */
let draft = createDraft()
const listeners = new Set<() => void>()

export const getDraft = () => draft

function setDraft(next: RequestDraft) {
  draft = next
  for (const listener of listeners) listener()
}

/** Goes on with the owner's draft, or starts one. */
export function openDraft(owner: string, path: string) {
  if (draft.owner !== owner) setDraft(createDraft(owner, path))
}

/** A change that comes late, when the draft already belongs to another owner, is dropped. */
export function changeDraft(owner: string, change: Partial<Omit<RequestDraft, 'owner' | 'path'>>) {
  if (draft.owner === owner) setDraft({ ...draft, ...change })
}

export const isOnPagesOf = ({ path }: Pick<RequestDraft, 'path'>) =>
  `${history.location.pathname}/`.startsWith(`${path}/`)

/**
 * A request on its way is kept until its answer. So is one whose pages are still drawn, or they would show an
 * empty form for the moment until the next page is there.
 */
export function dropLeftDraft() {
  if (listeners.size === 0 && !draft.isSending && !isOnPagesOf(draft)) draft = createDraft()
}
history.listen(dropLeftDraft)

export function listenToDraft(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
    dropLeftDraft()
  }
}
