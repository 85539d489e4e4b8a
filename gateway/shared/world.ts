import { getCookie } from 'hono/cookie'
import type { GatewayContext } from '../gateway.ts'

/**
 * Selects the world, which is a copy of the gateway's data. Each browser test has its own, so that parallel tests don't
 * affect each other.
 */
export const WORLD_COOKIE = 'gateway-world'

type World = object
const worlds = new Map<string, World>()

function worldOf(c: GatewayContext) {
  const name = getCookie(c, WORLD_COOKIE) ?? 'everyone'
  const world = worlds.get(name) ?? {}
  worlds.set(name, world)
  return world
}

/** Creates data that is kept while the gateway runs. Each world starts with its own copy of `initial`. */
export function createState<Data>(initial: Data) {
  const copies = new WeakMap<World, { data: Data }>()
  return (c: GatewayContext) => {
    const world = worldOf(c)
    const copy = copies.get(world) ?? { data: structuredClone(initial) }
    copies.set(world, copy)
    return copy.data
  }
}
