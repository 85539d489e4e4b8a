/*
 * Turns error codes into translated texts through a table of label keys; codes outside the table
 * share one generic text.
 */
import { toTable } from '@/helpers/toTable'

/**
 * The values are keys that are passed to `label`, not finished texts.
 */
const errorKeys: Record<string, string> = toTable({
  INDEX_DB_SUPPORT: 'Ref: Missing IndexDb support',
  NOT_FOUND: 'Ref: Resource not found',
  SITE_LINK_INVALID: 'Ref: Site link invalid',
  FORBIDDEN: 'Ref: Access Denied',
  SITE_HIDDEN: 'Ref: Permission denied - SITE_HIDDEN',
  CONTRACT_DIFFERENT: 'Ref: Permission denied - CONTRACT_DIFFERENT',
})

/** One text for each error code; undefined without any code. */
export const getErrors = (codes: string[] | undefined, label: (key: string) => string) =>
  codes?.length ? codes.map(code => label(errorKeys[code] ?? 'Ref: Generic Error Body')) : undefined
