const EXAMPLES = ['default category example 1', 'default category example 2']

/** Parses the site's setting, such as "Cafeteria; Reception". */
export const getCategories = (setting: string | null) =>
  setting
    ? setting
        .split(';')
        .map(category => category.trim())
        .filter(Boolean)
    : EXAMPLES
