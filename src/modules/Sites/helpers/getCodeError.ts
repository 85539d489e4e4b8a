import { CodeErrors } from '../config'

const errorsByStatus: Partial<Record<number, string>> = {
  401: CodeErrors.UNAUTHORIZED,
  403: CodeErrors.FORBIDDEN,
  404: CodeErrors.NOT_FOUND,
}

/** The text key of a failed lookup by site code. */
export const getCodeError = (error: unknown) =>
  errorsByStatus[(error as { status?: number } | undefined)?.status ?? 0] ?? CodeErrors.GENERIC_ERROR
