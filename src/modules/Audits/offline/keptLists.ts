import { CacheService } from '@/services/CacheService'
import { logError } from '@/telemetry/logError'
import { endpoints, getAddress, referenceLists } from '../api/endpoints'
import { toItems } from '../helpers/toItems'
import { AuditStatus, type AuditInvite, type AuditSurveyResponse } from '../types/Audits'

const INVITES = getAddress(endpoints.getAuditInvites)

/** The stored list; undefined if there is none. */
export async function readKeptList<Item extends { id: string }>(path: string) {
  const kept = await CacheService.getInstance().getValue<unknown>(getAddress(path))
  return kept === undefined ? undefined : toItems<Item>(kept)
}

/** Whether all lists that offline work needs are stored. They may be empty. */
export async function hasReferenceLists() {
  const lists = await Promise.all(referenceLists.map(readKeptList))
  return lists.every(Boolean)
}

/**
 * Applies what the server has accepted to the stored invites, so that it shows offline before the next
 * refetch. A failure of the storage is only logged.
 */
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

export const removeKeptInvite = (inviteId: string) =>
  changeKeptInvites(invites => invites.filter(({ id }) => id !== inviteId))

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
