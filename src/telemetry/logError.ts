import { redact } from './redact'

/** Writes a failure to the console without the secrets that its message or address may carry. */
export const logError = (message: string, ...details: unknown[]) =>
  console.error(message, ...details.map(redact))
