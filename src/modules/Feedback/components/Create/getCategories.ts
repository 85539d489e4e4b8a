const EXAMPLES = ['default category example 1', 'default category example 2']

/** What the site takes feedback on, as its setup lists it: "Cafeteria; Reception". */
export const getCategories = (setting: string | null) =>
  setting
    ? setting
        .split(';')
        .map(category => category.trim())
        .filter(Boolean)
    : EXAMPLES
