/** The languages as the server records them: code, id and the language's own name. */
const LANGUAGES: [code: string, id: string, name: string][] = [
  ['en-US', '4bba9048-623f-4d2f-aa81-64da7fac16a4', 'English (United States)'],
  ['en-GB', '4bba9048-623f-4d2f-aa81-64da7fac16a5', 'English (United Kingdom)'],
  ['fr-FR', '9c205eeb-d8f2-4035-8440-7ed9692b9b5c', 'Français'],
  ['de-DE', '0e3ad2c8-a9dd-4a5b-b32b-2f65a29462e0', 'Deutsch'],
  ['es-ES', '62701e44-442d-4f79-ab88-f6fb34b531c2', 'Español'],
  ['hu-HU', 'c5ee931b-cba2-46ad-84fe-2f7883e7c1b1', 'Magyar'],
  ['id-ID', 'b7cf25b9-8e4f-4ea5-9e3e-fad4a97fb770', 'Bahasa Indonesia'],
  ['it-IT', '452a5674-b449-4d47-bbab-4791ea1b2240', 'Italiano'],
  ['ja-JP', '13740999-5f1f-4621-8ece-88268616d9ff', '日本語'],
  ['lt-LT', '767e4469-16bc-425f-a556-f4a1c743bc06', 'Lietuvių'],
  ['nl-NL', '73a78dc2-221b-4757-8c08-912d86e9e63c', 'Nederlands'],
  ['pl-PL', '87c2bc80-9246-4ce5-8c9b-264649e055cd', 'Polski'],
  ['pt-PT', '10b25d7a-68be-e911-b083-0003ff4cb7fc', 'Português'],
  ['pt-BR', '10b25d7a-68be-e911-b083-0003ff4cb7fc', 'Português'],
  ['ru-RU', '6e178e9b-e5fa-4351-8456-f245c8968c3d', 'русский язык'],
  ['sv-SE', 'eeeca7e4-8c47-471d-a6f5-318a4e29792b', 'Svenska'],
  ['th-TH', '23a002b6-1528-4b16-9c07-e80bf72b3a84', 'ไทย'],
  ['tr-TR', 'a618f98e-bc9e-43a5-8289-26c0d61be953', 'Türkçe'],
  ['vi-VN', 'aaffd923-bb28-4f0f-97d8-64b757b1316e', 'Tiếng Việt'],
  ['zh-CN', '7b729860-4c54-e911-a859-000d3ab4fddf', '中文(中国)'],
  ['zh-HK', '1a5faa2d-adc9-4643-b35b-38583a0c40c0', '中文(香港特別行政區)'],
]

/**
 * Gives the record for a language code, or undefined if the code is not in the list. Callers have
 * to handle that case, as there is no fallback to another language.
 */
export function findLanguage(languageCode: string) {
  // The comparison is exact, including case and region: "fr-FR" is found, but "fr-fr" and "fr" are
  // not.
  const language = LANGUAGES.find(([code]) => code === languageCode)
  // Both name fields get the language's own name, so "de-DE" has "Deutsch" twice. The code is part
  // of the result because the id does not identify a language: "pt-PT" and "pt-BR" share one.
  return language && { id: language[1], languageCode, name: language[2], displayName: language[2] }
}
