import type { Geography } from '@/store/types'

/** Leaves out empty entries. A country without a name goes by its code. */
export const readGeographies = (received: (Geography | null)[] | null | undefined): Geography[] =>
  (received ?? [])
    .filter(geography => geography !== null)
    .map(geography => ({ ...geography, name: geography.name || geography.code }))
