const HIDDEN = '[hidden]'

/** The names of values that give access to an account or identify its owner. */
const NAMES =
  '[\\w-]*(?:token|password|secret|subscription-?key|api-?key)|authorization|key|pwd|code|security_?code|assertion|saml\\w+|e-?mail(?:id)?|user_?name'

const PRIVATE_NAME = new RegExp(`^(?:${NAMES})$`, 'i')
/** "?code=..." in a URL, also in a percent-encoded one that is itself a parameter. */
const QUERY_VALUE = new RegExp(
  `((?:[?&#]|%3F|%26|%23)(?:${NAMES})(?:=|%3D))(?:(?!%26|%23)[^&#\\s"'<>\\\\])+`,
  'gi',
)
/** "code":"..." in JSON, also in JSON inside JSON. */
const JSON_VALUE = new RegExp(`(\\\\*"(?:${NAMES})\\\\*"\\s*:\\s*\\\\*")[^"\\\\]+`, 'gi')
const JWT = /\beyJ[\w-]+\.[\w-]+(?:\.[\w-]*)?/g
const BEARER = /\b(Bearer\s+)[\w.~+/-]+=*/gi
const EMAIL = /(?:[\w.!#$'*+-]|%2B|%27){1,64}(?:@|%40)[\w-]+(?:\.[\w-]+)+/gi
const RESET_ID = /(password(?:_|\/)reset\/)(?!success\b|failure\b)[^/?#\s"'\\]+/gi

const redactText = (text: string) =>
  text
    .replace(QUERY_VALUE, `$1${HIDDEN}`)
    .replace(JSON_VALUE, `$1${HIDDEN}`)
    .replace(JWT, HIDDEN)
    .replace(BEARER, `$1${HIDDEN}`)
    .replace(EMAIL, HIDDEN)
    .replace(RESET_ID, `$1${HIDDEN}`)

const redactMember = ([name, value]: [string, unknown]) => [
  name,
  typeof value === 'string' && PRIVATE_NAME.test(name) ? HIDDEN : redact(value),
]

/** Hides secrets and email addresses in all data for monitoring, analytics and the console. */
export function redact(value: unknown): unknown {
  if (typeof value === 'string') return redactText(value)
  if (value instanceof Error) return redactText(value.stack ?? String(value))
  if (Array.isArray(value)) return value.map(redact)
  if (typeof value !== 'object' || value === null || value instanceof Date) return value
  return Object.fromEntries(Object.entries(value).map(redactMember))
}
