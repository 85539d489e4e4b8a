import type { APIRequestContext } from '@playwright/test'
import type { TokenResponse } from '../../src/api/types'
import type { AuditStatus } from '../../src/modules/Audits/types/Audits'
import type { Call } from '../../gateway/shared/calls'
import type { Fault } from '../../gateway/shared/faults'

/** Controls the local gateway for one test. Other tests are not affected. */
export class GatewayControl {
  constructor(
    private readonly request: APIRequestContext,
    /** The name of this test's own copy of the gateway's data. */
    readonly world: string,
  ) {}

  private async post(path: string, data: object) {
    const answer = await this.request.post(`/gateway/${path}`, { data })
    if (!answer.ok()) throw new Error(`The gateway refused ${path}: ${await answer.text()}`)
    return answer
  }

  /** Makes calls fail, wait or break off: { call: 'GET /v1/sites/*', status: 503, times: 1 }. */
  async addFault(fault: Fault) {
    await this.post('faults', fault)
  }

  async clearFaults() {
    await this.request.delete('/gateway/faults')
  }

  /** Sets the lifetime of new access tokens, in seconds. */
  async setTokenLifetime(lifetime: number) {
    await this.post('tokens', { lifetime })
  }

  async signIn(email: string) {
    return (await (await this.post('sign-in', { email })).json()) as TokenResponse
  }

  /** Makes a new service request appear in the list at once, with this status. */
  async setRequestStatus(title: string, currentStatus: string) {
    await this.post('service-requests', { title, currentStatus })
  }

  /** Acts as the office, which cancels an audit or, without a state, removes it. */
  async changeAudit(id: string, state?: AuditStatus) {
    await this.post('audits', { id, state })
  }

  /** The client's calls so far: callsOf('POST /v1/user/context'). */
  async callsOf(call: string) {
    return (await (await this.request.get('/gateway/calls', { params: { call } })).json()) as Call[]
  }
}
