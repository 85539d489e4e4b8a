import { api } from '@/api/tables'
import type { ApiError } from '@/api/types'
import { logError } from '@/telemetry/logError'
import { readLocalInvites, withWaitingWork } from '../offline/localAudits'
import { CallFailed, type Send } from '../offline/server'
import { synchronise } from '../offline/synchronise'
import { readWaitingWork } from '../offline/waitingWork'
import type {
  Audit,
  AuditAsset,
  AuditInvite,
  AuditLocation,
  AuditStream,
  AuditSurvey,
  AuditSurveyResponse,
  CreateAuditRequest,
  UpdateAuditInviteStateRequest,
} from '../types/Audits'
import { answerAudit } from './answerAudit'
import { changeInvite } from './changeInvite'
import { createAudit } from './createAudit'
import { endpoints } from './endpoints'
import { readList } from './readList'
import { readSurvey } from './readSurvey'
import { toInvites } from './toInvites'

type Result<Data> = { data: Data; error?: undefined } | { error: ApiError; data?: undefined }

/** Failures of the server, of the way there and of the device all come back as values. */
async function toResult<Data>(work: Promise<Data>): Promise<Result<Data>> {
  try {
    return { data: await work }
  } catch (error) {
    logError('The audits’ data could not be read or written', error)
    const { status, data } = error instanceof CallFailed ? error : {}
    return { error: { status, data } }
  }
}

async function readInvites(send: Send) {
  const invites = toInvites(await readList({ path: endpoints.getAuditInvites }, send))
  const work = await readWaitingWork()
  return invites.map(invite => withWaitingWork(invite, work.get(invite.id)))
}

export const auditsApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    /** The invites that the server knows, with what the device still has to tell about them. */
    getAuditInvites: build.query<AuditInvite[], void>({
      queryFn: (_, _api, _options, send) => toResult(readInvites(send)),
      providesTags: ['audits'],
    }),

    /** The audits that were created on the device and not yet sent. */
    getLocalInvites: build.query<AuditInvite[], void>({
      queryFn: () => toResult(readLocalInvites()),
      providesTags: ['audits'],
    }),

    getAuditSurvey: build.query<AuditSurvey, string>({
      queryFn: (inviteId, _api, _options, send) => toResult(readSurvey(inviteId, send)),
      providesTags: ['audits'],
    }),

    getAuditLocations: build.query<AuditLocation[], void>({
      queryFn: (_, _api, _options, send) =>
        toResult(readList({ path: endpoints.getLocations, isKept: true }, send)),
    }),

    getStreams: build.query<AuditStream[], void>({
      queryFn: (_, _api, _options, send) =>
        toResult(readList({ path: endpoints.getStreams, isKept: true }, send)),
    }),

    /** The audits of a stream. */
    getAudits: build.query<Audit[], string>({
      queryFn: (value, _api, _options, send) =>
        toResult(readList({ path: endpoints.getAudits, part: { name: 'auditStreamId', value } }, send)),
    }),

    /** The assets at a location. */
    getAssets: build.query<AuditAsset[], string>({
      queryFn: (value, _api, _options, send) =>
        toResult(readList({ path: endpoints.getAssets, part: { name: 'locationId', value } }, send)),
    }),

    createAuditSurveyResponse: build.mutation<null, AuditSurveyResponse>({
      async queryFn(answer, { dispatch }, _options, send) {
        const result = await toResult(answerAudit(answer, send))
        if (result.error) return result
        if (result.data === 'waits for a run')
          void dispatch(auditsApi.endpoints.synchronise.initiate(undefined, { track: false }))
        return { data: null }
      },
      invalidatesTags: ['audits'],
    }),

    /** Its result is the new invite's id. */
    createAudit: build.mutation<{ id: string }, CreateAuditRequest>({
      queryFn: (request, _api, _options, send) => toResult(createAudit(request, send)),
      invalidatesTags: ['audits'],
    }),

    updateAuditInviteState: build.mutation<null, UpdateAuditInviteStateRequest>({
      queryFn: (change, _api, _options, send) => toResult<null>(changeInvite(change, send).then(() => null)),
      invalidatesTags: ['audits'],
    }),

    /** Sends what waits on the device, and keeps what the next time without a connection needs. */
    synchronise: build.mutation<null, void>({
      queryFn: (_, _api, _options, send) => toResult<null>(synchronise(send).then(() => null)),
      invalidatesTags: ['audits'],
    }),
  }),
})

export const {
  useGetAuditInvitesQuery,
  useGetLocalInvitesQuery,
  useGetAuditSurveyQuery,
  useGetAuditLocationsQuery,
  useGetStreamsQuery,
  useGetAuditsQuery,
  useGetAssetsQuery,
  useCreateAuditSurveyResponseMutation,
  useCreateAuditMutation,
  useUpdateAuditInviteStateMutation,
  useSynchroniseMutation,
} = auditsApi
