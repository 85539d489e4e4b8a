/** A record as it may arrive. */
export type Received<Item> = { [Field in keyof Item]?: Item[Field] | null }

/** The record with a default in place of every member that is null or absent. */
export function fillMissing<Item extends object>(received: Received<Item> | null, defaults: Item): Item {
  const present = Object.entries(received ?? {}).filter(([, value]) => value !== null && value !== undefined)
  return { ...defaults, ...Object.fromEntries(present) }
}
