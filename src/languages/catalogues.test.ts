import { expect, test } from 'vitest'
import { FALLBACK_LANGUAGE } from '@/config/constants'
import type { Catalogue } from './loadCatalogue'

const catalogues = import.meta.glob<Catalogue>(['./*.json', '../modules/*/languages/*.json'], {
  import: 'default',
  eager: true,
})

/** Every key with the placeholders of its text. They have to be the same in all languages. */
const toContract = (catalogue: Catalogue, group = ''): string[] =>
  Object.entries(catalogue)
    .flatMap(([key, text]) =>
      typeof text === 'string'
        ? [[group, key, ...(text.match(/\{[^}]+\}/g) ?? []).toSorted()].join(' | ')]
        : toContract(text, key),
    )
    .toSorted()

test.for(Object.keys(catalogues))('%s has every text of the English one', path => {
  const english = catalogues[path.replace(/[^/]+$/, `${FALLBACK_LANGUAGE}.json`)]
  expect(toContract(catalogues[path]!)).toEqual(toContract(english!))
})
