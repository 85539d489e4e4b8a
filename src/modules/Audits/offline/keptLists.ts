import { CacheService } from '@/services/CacheService'
import { logError } from '@/telemetry/logError'
import { endpoints, getAddress, referenceLists } from '../api/endpoints'
import { toItems } from '../helpers/toItems'
import { AuditStatus, type AuditInvite, type AuditSurveyResponse } from '../types/Audits'

const INVITES = getAddress(endpoints.getAuditInvites)

/** A list as the device keeps it; nothing when it has none. */
export async function readKeptList<Item extends { id: string }>(path: string) {
  const kept = await CacheService.getInstance().getValue<unknown>(getAddress(path))
  return kept === undefined ? undefined : toItems<Item>(kept)
}

/** Whether the device has all that offline work needs; an empty list will do. */
export async function hasReferenceLists() {
  const lists = await Promise.all(referenceLists.map(readKeptList))
  return lists.every(Boolean)
}

/** What the server has accepted holds offline too, before the list is fetched again, and where nothing can be kept. */
const changeKeptInvites = (change: (invites: AuditInvite[]) => AuditInvite[]) =>
  CacheService.getInstance()
    .changeValue(INVITES, change)
    .catch((error: unknown) => logError('The kept audits could not be changed', error))

export const changeKeptInvite = (inviteId: string, changes: Partial<AuditInvite>) =>
  changeKeptInvites(invites =>
    invites.map(invite => (invite.id === inviteId ? { ...invite, ...changes } : invite)),
  )

export const addKeptInvite = (added: AuditInvite) =>
  changeKeptInvites(invites => [...invites.filter(({ id }) => id !== added.id), added])

const withoutContents = ({ responses }: AuditSurveyResponse) =>
  responses.map(response => ({
    ...response,
    attachments: response.attachments?.map(({ documentBody: _content, ...file }) => file),
  }))

export const keepAnswered = (answer: AuditSurveyResponse) =>
  changeKeptInvite(answer.inviteId, {
    state: AuditStatus.COMPLETED,
    response: { submitDate: answer.responseDate, responses: withoutContents(answer) },
  })
