/*
 * Keeps the legal texts in one list and derives the document records from it. A record has no text
 * itself; `findLegalText` leads from its id, or from a public code, back to the text, which
 * `toHtml` then turns into paragraphs.
 */
import type { LegalDocument } from '@/modules/Core/types/legalDocuments'

/**
 * `name` links a text to its public code, so a change has to be made in both places.
 */
interface Text {
  name: string
  code: number
  title: string
  paragraphs: string[]
}

const TEXTS: Text[] = [
  {
    name: 'terms_of_use',
    code: 224960000,
    title: 'Terms of use',
    paragraphs: [
      'These terms apply to everybody who uses the services of a site through this app.',
      'Requests are answered by the team of your site during its opening hours. Urgent matters are reported by phone.',
    ],
  },
  {
    name: 'privacy_policy',
    code: 224960001,
    title: 'Privacy policy',
    paragraphs: [
      'We keep your name, your e-mail address and what you ask of the services, for as long as your account exists.',
      'Only the team of your site sees your requests. You can ask for a copy of your data, or for its deletion, at any time.',
    ],
  },
  {
    name: 'terms_of_sales',
    code: 224960002,
    title: 'Terms of sale',
    paragraphs: ['Prices include taxes. An order can be cancelled until its preparation begins.'],
  },
  {
    name: 'imprint',
    code: 224960003,
    title: 'Imprint',
    paragraphs: ['Halden Group, 1 Example Street, Example Town.'],
  },
]

/**
 * The index is the last digit of the id, which keeps its length for up to ten texts. Reordering
 * the texts changes their ids.
 */
const toDocument = ({ name, code }: Text, index: number): LegalDocument => ({
  id: `3f6f0a52-91c4-4e0e-8c1b-5a7d2e4b6f0${index}`,
  type: { name, value: code },
  version: 'V1.0',
  publishedDate: '2026-01-15T00:00:00Z',
})

export const LEGAL_DOCUMENTS = TEXTS.map(toDocument)

/** The codes of the documents that can be read without an account. */
const PUBLIC_CODES: Record<string, string> = {
  '224960001': 'privacy_policy',
  '224960010': 'imprint',
  '224960011': 'terms_of_use',
}

/**
 * Relies on both lists having the same order. "224960010" finds the imprint by name, although its
 * own code is 224960003; the terms of sale are found by id only.
 */
export const findLegalText = (id: string) =>
  TEXTS.find(({ name }, index) => LEGAL_DOCUMENTS[index]?.id === id || PUBLIC_CODES[id] === name)

export const toHtml = ({ paragraphs }: Text) => paragraphs.map(text => `<p>${text}</p>`).join('')
