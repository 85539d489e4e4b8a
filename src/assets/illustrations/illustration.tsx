import type { ComponentType } from 'react'
import { drawing, type Frame } from '@/assets/drawing'
import { lazyPart } from '@/helpers/lazyScreen'

/** The large pictures arrive after the screen that shows them; one that can't be loaded leaves its space free. */
export function illustration(
  load: () => Promise<{ default: ComponentType }>,
  root: Frame = { viewBox: '0 0 500 500' },
) {
  const Scene = lazyPart(load)
  return drawing(root, <Scene />)
}
