declare const TEXT_FOLDER: string

/** The URL of a module's texts in one language. */
export const getTextFile = (language: string, namespace: string) =>
  `${TEXT_FOLDER}/${language}/${namespace}.js`
