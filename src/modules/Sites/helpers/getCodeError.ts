import { SERVICE_DESK_NAME, SERVICE_DESK_PHONE } from '@/config/settings'
import type { Label } from '@/helpers/hooks/useLabel'
import { CodeErrors } from '../config'

const errorsByStatus: Partial<Record<number, string>> = {
  401: CodeErrors.UNAUTHORIZED,
  403: CodeErrors.FORBIDDEN,
  404: CodeErrors.NOT_FOUND,
}

/** The text key of a failed lookup by site code. */
export const getCodeError = (error: unknown) =>
  errorsByStatus[(error as { status?: number } | undefined)?.status ?? 0] ?? CodeErrors.GENERIC_ERROR

const serviceDesk = [SERVICE_DESK_NAME, SERVICE_DESK_PHONE].filter(Boolean).join(', ')

/** Who may not enter a site also reads whom to ask. */
export const getCodeErrorText = (label: Label, error: string) =>
  error === CodeErrors.FORBIDDEN ? `${label(error)} ${serviceDesk}`.trim() : label(error)
