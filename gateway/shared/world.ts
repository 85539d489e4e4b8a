import { getCookie } from 'hono/cookie'
import type { GatewayContext } from '../gateway.ts'

/** A browser test names its own world in this cookie, so that tests that run together never meet. */
export const WORLD_COOKIE = 'gateway-world'

type World = object
const worlds = new Map<string, World>()

function worldOf(c: GatewayContext) {
  const name = getCookie(c, WORLD_COOKIE) ?? 'everyone'
  const world = worlds.get(name) ?? {}
  worlds.set(name, world)
  return world
}

/** Data that an area keeps while the gateway runs; each world begins with its own copy of `initial`. */
export function createState<Data>(initial: Data) {
  const copies = new WeakMap<World, { data: Data }>()
  return (c: GatewayContext) => {
    const world = worldOf(c)
    const copy = copies.get(world) ?? { data: structuredClone(initial) }
    copies.set(world, copy)
    return copy.data
  }
}
