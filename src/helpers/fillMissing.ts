/** A record as the server sends it: any member may be null or missing. */
export type Received<Item> = { [Field in keyof Item]?: Item[Field] | null }

/** The same for records that are of no use without their id. */
export type ReceivedItem<Item extends { id: string }> = Received<Item> & { id: string }

/** The record with a default in place of every member that is null or absent. */
export function fillMissing<Item extends object>(received: Received<Item>, defaults: Item): Item {
  const present = Object.entries(received).filter(([, value]) => value !== null && value !== undefined)
  return { ...defaults, ...Object.fromEntries(present) }
}

/** The same for each record of a list, without its null entries. */
export const fillAll = <Item extends object>(
  received: (Received<Item> | null)[] | null | undefined,
  defaults: Item,
) => (received ?? []).filter(record => record !== null).map(record => fillMissing(record, defaults))
