const SPECIAL_CHARACTER = /[!"#$%&'()*+,\-.=?@[\]^_`{|}~]/

/** In the order in which they are shown. */
export const passwordRules = [
  { name: 'min8Characters', isMet: (password: string) => password.length >= 8 },
  { name: 'min1Number', isMet: (password: string) => /[0-9]/.test(password) },
  { name: 'min1Letter', isMet: (password: string) => /[A-Za-z]/.test(password) },
  { name: 'min1SpecialChar', isMet: (password: string) => SPECIAL_CHARACTER.test(password) },
]

/** Ignores spaces at the ends, as forms send their values trimmed. */
export const getFailingRules = (value: string | undefined) =>
  passwordRules.filter(({ isMet }) => !isMet((value ?? '').trim())).map(({ name }) => name)
