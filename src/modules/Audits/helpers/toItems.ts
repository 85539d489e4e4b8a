import { readItems } from '@/helpers/readItems'

/** The items of an answer that can be told apart; anything but a list counts as an empty one. */
export const toItems = <Item extends { id: string }>(answer: unknown) =>
  readItems(Array.isArray(answer) ? (answer as (Item | null)[]) : [])
