import { type ComponentType, useEffect, useEffectEvent, useState } from 'react'
import { NotLoadedPage } from '@/components/templates/NotLoadedPage/NotLoadedPage'
import { WaitingPage } from '@/components/templates/WaitingPage/WaitingPage'
import { logError } from '@/telemetry/logError'
import { retryFile } from './retryFile'

type FileLoader<Props> = () => Promise<{ default: ComponentType<Props> }>

interface Fallbacks {
  Waiting: ComponentType
  Failed: ComponentType<{ onRetry: () => void }>
}

/** The props of a panel that opens and closes; other components don't have them. */
interface PanelProps {
  isOpen?: boolean
  onOpenChange?: (isOpen: boolean) => void
  onDismiss?: () => void
}

const Nothing = () => null

/**
 * Like `React.lazy`, but the fallback goes as soon as the file is there, not after 300 ms. A panel whose file fails to
 * load is closed again, and the next opening retries.
 */
function lazyFile<Props extends object>(load: FileLoader<Props>, { Waiting, Failed }: Fallbacks) {
  let LastLoaded: ComponentType<Props> | undefined
  const preload = async () => {
    LastLoaded = (await load()).default
    return LastLoaded
  }

  function LazyFile(props: Props) {
    const [Loaded, setLoaded] = useState(() => LastLoaded)
    const [lastFailure, setFailure] = useState<{ isOpen?: boolean }>()
    const { isOpen, onOpenChange, onDismiss }: PanelProps = props
    const hasFailed = lastFailure && lastFailure.isOpen === isOpen

    const fail = useEffectEvent((error: unknown) => {
      logError('A part of the client did not load', error)
      setFailure({ isOpen })
      onOpenChange?.(false)
      onDismiss?.()
    })
    useEffect(() => {
      if (Loaded || (lastFailure && lastFailure.isOpen === isOpen)) return
      preload().then(
        Screen => setLoaded(() => Screen),
        (error: unknown) => fail(error),
      )
    }, [Loaded, lastFailure, isOpen])

    if (Loaded) return <Loaded {...props} />
    return hasFailed ? <Failed onRetry={() => retryFile(() => setFailure(undefined))} /> : <Waiting />
  }
  return Object.assign(LazyFile, { preload })
}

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
  const Screen = lazyFile(loadAll, { Waiting: WaitingPage, Failed: NotLoadedPage })
  lazyScreens.push(Screen)
  return Screen
}

/** A lazy component within a screen; the rest of the screen stays when its file fails to load. */
export const lazyPart = <Props extends object>(
  load: FileLoader<Props>,
  { Waiting = Nothing, Failed = Nothing }: Partial<Fallbacks> = {},
) => lazyFile(load, { Waiting, Failed })
