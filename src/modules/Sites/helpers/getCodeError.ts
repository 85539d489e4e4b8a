import { SERVICE_DESK_NAME, SERVICE_DESK_PHONE } from '@/config/settings'
import type { Label } from '@/helpers/hooks/useLabel'
import { CodeErrors } from '../config'

const errorsByStatus: Partial<Record<number, string>> = {
  401: CodeErrors.UNAUTHORIZED,
  403: CodeErrors.FORBIDDEN,
  404: CodeErrors.NOT_FOUND,
}

export const getCodeError = (error: unknown) =>
  errorsByStatus[(error as { status?: number } | undefined)?.status ?? 0] ?? CodeErrors.GENERIC_ERROR

const serviceDesk = [SERVICE_DESK_NAME, SERVICE_DESK_PHONE].filter(Boolean).join(', ')

/** A user without access to the site also reads how to reach the service desk. */
export const getCodeErrorText = (label: Label, error: string) =>
  error === CodeErrors.FORBIDDEN ? `${label(error)} ${serviceDesk}`.trim() : label(error)
