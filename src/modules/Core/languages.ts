/*
 * Builds the list of interface languages once, when the module loads, from compact tuples. In the
 * dev, test and uat environments an entry for label keys comes first. Code in the client finds a
 * language by its code, while the id beside it is for the server. A separate list pairs
 * geographies with a default language.
 */
import { PORTAL_ENV_CODE } from '@/config/settings'

export interface SupportedLanguage {
  code: string
  name: string
  /** The id of the language on the server. */
  backLanguageId: string
  /**
   * False for the label keys alone; the mapping below sets it to true for the real languages.
   */
  default: boolean
}

/**
 * Shared by en-US and the label keys. The id of en-GB differs from it only in the last digit.
 */
const ENGLISH_ID = '4bba9048-623f-4d2f-aa81-64da7fac16a4'

/**
 * The order here is kept in the exported list. Codes are unique but ids are not: pt-PT and pt-BR
 * share one, so a search by id would stop at pt-PT for both.
 */
const interfaceLanguages: [code: string, name: string, backLanguageId: string][] = [
  ['id-ID', 'Bahasa Indonesia', 'b7cf25b9-8e4f-4ea5-9e3e-fad4a97fb770'],
  ['de-DE', 'Deutsch', '0e3ad2c8-a9dd-4a5b-b32b-2f65a29462e0'],
  ['en-US', 'English (United States)', ENGLISH_ID],
  ['en-GB', 'English (United Kingdom)', '4bba9048-623f-4d2f-aa81-64da7fac16a5'],
  ['es-ES', 'Español', '62701e44-442d-4f79-ab88-f6fb34b531c2'],
  ['fr-FR', 'Français', '9c205eeb-d8f2-4035-8440-7ed9692b9b5c'],
  ['hu-HU', 'Magyar', 'c5ee931b-cba2-46ad-84fe-2f7883e7c1b1'],
  ['it-IT', 'Italiano', '452a5674-b449-4d47-bbab-4791ea1b2240'],
  ['nl-NL', 'Nederlands', '73a78dc2-221b-4757-8c08-912d86e9e63c'],
  ['lt-LT', 'Lietuvių', '767e4469-16bc-425f-a556-f4a1c743bc06'],
  ['pl-PL', 'Polski', '87c2bc80-9246-4ce5-8c9b-264649e055cd'],
  ['pt-PT', 'Português (Portugal)', '10b25d7a-68be-e911-b083-0003ff4cb7fc'],
  ['pt-BR', 'Português (Brasil)', '10b25d7a-68be-e911-b083-0003ff4cb7fc'],
  ['ru-RU', 'русский язык', '6e178e9b-e5fa-4351-8456-f245c8968c3d'],
  ['vi-VN', 'Tiếng Việt', 'aaffd923-bb28-4f0f-97d8-64b757b1316e'],
  ['tr-TR', 'Türkçe', 'a618f98e-bc9e-43a5-8289-26c0d61be953'],
  ['th-TH', 'ไทย', '23a002b6-1528-4b16-9c07-e80bf72b3a84'],
  ['ja-JP', '日本語', '13740999-5f1f-4621-8ece-88268616d9ff'],
  ['zh-CN', '中文(中国)', '7b729860-4c54-e911-a859-000d3ab4fddf'],
  ['zh-HK', '中文(香港特別行政區)', '1a5faa2d-adc9-4643-b35b-38583a0c40c0'],
  ['sv-SE', 'Svenska', 'eeeca7e4-8c47-471d-a6f5-318a4e29792b'],
]

/** Shows the keys in place of the texts, for the people who write them. */
const labelKeys: SupportedLanguage = {
  code: 'keys',
  name: 'Label keys',
  backLanguageId: ENGLISH_ID,
  default: false,
}

/** The languages that the pickers offer, in display order. */
export const languages: SupportedLanguage[] = [
  ...(['dev', 'test', 'uat'].includes(PORTAL_ENV_CODE.toLowerCase()) ? [labelKeys] : []),
  ...interfaceLanguages.map(([code, name, backLanguageId]) => ({
    code,
    name,
    backLanguageId,
    default: true,
  })),
]

/** The languages of geographies, for users whose browser has an unknown one. */
export const defaultLanguages = [{ geoCode: 'EU', languageCode: 'en-US' }]
