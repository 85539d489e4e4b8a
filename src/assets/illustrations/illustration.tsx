import type { ComponentType } from 'react'
import { drawing, type Frame } from '@/assets/drawing'
import { lazyPart } from '@/helpers/lazyPart'

/**
 * A large illustration in a chunk of its own, which loads after the page that shows it. If that fails, its space stays
 * empty.
 */
export function illustration(
  load: () => Promise<{ default: ComponentType }>,
  root: Frame = { viewBox: '0 0 500 500' },
) {
  const Scene = lazyPart(load)
  return drawing(root, <Scene />)
}
