import type { BaseQueryApi } from '@reduxjs/toolkit/query'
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
import { type DropRequest, dropWork } from './dropWork'
import { endpoints } from './endpoints'
import { type ListRequest, readList } from './readList'
import { readSurvey } from './readSurvey'
import { toInvites } from './toInvites'

type Result<Data> = { data: Data; error?: undefined } | { error: ApiError; data?: undefined }

/** Turns every failure into an error result, also those of the connection and the device's storage. */
async function toResult<Data>(work: Promise<Data>): Promise<Result<Data>> {
  try {
    return { data: await work }
  } catch (error) {
    logError('The audits’ data could not be read or written', error)
    const { status, data } = error instanceof CallFailed ? error : {}
    return { error: { status, data } }
  }
}

async function readInvites(send: Send, showMeanwhile: (kept: AuditInvite[]) => void) {
  const complete = async (received: AuditInvite[]) => {
    const work = await readWaitingWork()
    return toInvites(received).map(invite => withWaitingWork(invite, work.get(invite.id)))
  }
  const request = { path: endpoints.getAuditInvites }
  return complete(
    await readList<AuditInvite>(request, send, async kept => showMeanwhile(await complete(kept))),
  )
}

/** Runs an endpoint's read. While a slow server has not answered, the stored copy is shown. */
const read = <Data>(
  { dispatch, endpoint }: BaseQueryApi,
  arg: unknown,
  work: (showMeanwhile: (kept: Data) => void) => Promise<Data>,
) =>
  toResult(
    work(value => {
      // The shared table doesn't know the types of this module's endpoints.
      const entry = { endpointName: endpoint, arg, value } as never
      dispatch(api.util.upsertQueryEntries([entry]))
    }),
  )

const readItems = <Item extends { id: string }>(
  queryApi: BaseQueryApi,
  arg: unknown,
  request: ListRequest<Item>,
  send: Send,
) => read<Item[]>(queryApi, arg, show => readList(request, send, show))

export const auditsApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    /** The server's invites, with the changes and answers that are still queued. */
    getAuditInvites: build.query<AuditInvite[], void>({
      queryFn: (arg, queryApi, _options, send) =>
        read<AuditInvite[]>(queryApi, arg, show => readInvites(send, show)),
      providesTags: ['audits'],
    }),

    /** The audits of which something waits on the device, whether or not the server has them. */
    getLocalInvites: build.query<AuditInvite[], void>({
      queryFn: () => toResult(readLocalInvites()),
      providesTags: ['audits'],
    }),

    getAuditSurvey: build.query<AuditSurvey, string>({
      queryFn: (id, queryApi, _options, send) =>
        read<AuditSurvey>(queryApi, id, show => readSurvey(id, send, show)),
      providesTags: ['audits'],
      // The next visit must not begin with questions that the user has replaced in this one.
      keepUnusedDataFor: 0,
    }),

    getAuditLocations: build.query<AuditLocation[], void>({
      queryFn: (arg, queryApi, _options, send) =>
        readItems(queryApi, arg, { path: endpoints.getLocations, isKept: true }, send),
    }),

    getStreams: build.query<AuditStream[], void>({
      queryFn: (arg, queryApi, _options, send) =>
        readItems(queryApi, arg, { path: endpoints.getStreams, isKept: true }, send),
    }),

    /** The argument is the stream's id. */
    getAudits: build.query<Audit[], string>({
      queryFn: (value, queryApi, _options, send) =>
        readItems(
          queryApi,
          value,
          { path: endpoints.getAudits, part: { name: 'auditStreamId', value } },
          send,
        ),
    }),

    /** The argument is the location's id. */
    getAssets: build.query<AuditAsset[], string>({
      queryFn: (value, queryApi, _options, send) =>
        readItems(queryApi, value, { path: endpoints.getAssets, part: { name: 'locationId', value } }, send),
    }),

    createAuditSurveyResponse: build.mutation<null, AuditSurveyResponse>({
      queryFn: (answer, _api, _options, send) => toResult<null>(answerAudit(answer, send).then(() => null)),
      invalidatesTags: ['audits'],
    }),

    dropWork: build.mutation<null, DropRequest>({
      queryFn: (request, _api, _options, send) => toResult<null>(dropWork(request, send).then(() => null)),
      invalidatesTags: ['audits'],
    }),

    /** The result is the id of the new invite. */
    createAudit: build.mutation<{ id: string }, CreateAuditRequest>({
      queryFn: (request, _api, _options, send) => toResult(createAudit(request, send)),
      invalidatesTags: ['audits'],
    }),

    updateAuditInviteState: build.mutation<null, UpdateAuditInviteStateRequest>({
      queryFn: (change, _api, _options, send) => toResult<null>(changeInvite(change, send).then(() => null)),
      invalidatesTags: ['audits'],
    }),

    /** Sends the queued work, and stores the data that offline work needs. */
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
  useDropWorkMutation,
  useCreateAuditMutation,
  useUpdateAuditInviteStateMutation,
  useSynchroniseMutation,
} = auditsApi
