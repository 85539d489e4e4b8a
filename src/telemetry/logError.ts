import { redact } from './redact'

/** Logs an error to the console, without any secrets in its message or URLs. */
export const logError = (message: string, ...details: unknown[]) =>
  console.error(message, ...details.map(redact))
