import { lazy, Suspense, type ComponentType } from 'react'
import { drawing, type Frame } from '@/assets/drawing'

const Nothing = () => null

/** The large pictures arrive after the screen that shows them; one that can't be loaded leaves its space free. */
export function illustration(
  load: () => Promise<{ default: ComponentType }>,
  root: Frame = { viewBox: '0 0 500 500' },
) {
  const Scene = lazy(() => load().catch(() => ({ default: Nothing })))
  return drawing(
    root,
    <Suspense>
      <Scene />
    </Suspense>,
  )
}
