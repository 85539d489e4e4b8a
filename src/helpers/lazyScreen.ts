import { NotLoadedPage } from '@/components/templates/NotLoadedPage/NotLoadedPage'
import { WaitingPage } from '@/components/templates/WaitingPage/WaitingPage'
import { type FileLoader, lazyPart } from './lazyPart'

interface Part {
  preload: () => Promise<unknown>
}

/** All lazy screens so far, for `preloadScreens`. Those of a module are added when its first file loads. */
export const lazyScreens: Part[] = []

/**
 * A screen in a chunk of its own, loaded when it is first opened; after a failure the next opening retries. `parts` are
 * lazy components that it shows at once: they load with it, so that its layout doesn't shift. `outcomes` are a form's
 * success and failure pages: without them the form doesn't open, as a request that was sent would look failed.
 */
export function lazyScreen<Props extends object>(
  load: FileLoader<Props>,
  parts: Part[] = [],
  outcomes: Part[] = [],
) {
  const loadAll = async () => {
    const [file] = await Promise.all([
      load(),
      ...outcomes.map(page => page.preload()),
      ...parts.map(part => part.preload().catch(() => undefined)),
    ])
    return file
  }
  const Screen = lazyPart(loadAll, { Waiting: WaitingPage, Failed: NotLoadedPage })
  lazyScreens.push(Screen)
  return Screen
}
