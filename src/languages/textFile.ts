declare const TEXT_FOLDER: string

/** Where the build has put the texts of a language and module. */
export const getTextFile = (language: string, namespace: string) =>
  `${TEXT_FOLDER}/${language}/${namespace}.js`
