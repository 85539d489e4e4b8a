import type { TokenResponse } from '@/api/types'
import { saveTokens } from '@/modules/Core/helpers/tokensHelpers'
import { PEOPLE } from '../../../gateway/data/accounts.ts'
import { API_HOST, network } from './gateway'

/** Signs the test site's employee in, for calls that need a user. */
export async function signIn() {
  const body = JSON.stringify({ email: PEOPLE.employee.email })
  const answer = await network(`${API_HOST}/gateway/sign-in`, { method: 'POST', body })
  saveTokens((await answer.json()) as TokenResponse)
}
