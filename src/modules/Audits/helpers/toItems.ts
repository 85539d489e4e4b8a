import { readItems } from '@/helpers/readItems'

/** The items that have an id. Anything but a list counts as an empty one. */
export const toItems = <Item extends { id: string }>(answer: unknown) =>
  readItems(Array.isArray(answer) ? (answer as (Item | null)[]) : [])
