const SPECIAL_CHARACTER = /[!"#$%&'()*+,\-.=?@[\]^_`{|}~]/

/** What a password must hold, in the order in which the rules are shown. */
export const passwordRules = [
  { name: 'min8Characters', isMet: (password: string) => password.length >= 8 },
  { name: 'min1Number', isMet: (password: string) => /[0-9]/.test(password) },
  { name: 'min1Letter', isMet: (password: string) => /[A-Za-z]/.test(password) },
  { name: 'min1SpecialChar', isMet: (password: string) => SPECIAL_CHARACTER.test(password) },
]

/** Forms send their texts trimmed, so blanks at the ends don't count. */
export const getFailingRules = (value: string | undefined) =>
  passwordRules.filter(({ isMet }) => !isMet((value ?? '').trim())).map(({ name }) => name)
