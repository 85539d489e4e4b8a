import { type ComponentType, useEffect, useEffectEvent, useState } from 'react'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { NotLoadedPage } from '@/components/templates/NotLoadedPage/NotLoadedPage'
import { logError } from '@/telemetry/logError'

type FileLoader<Props> = () => Promise<{ default: ComponentType<Props> }>

interface StandIns {
  Waiting: ComponentType
  Failed: ComponentType<{ onRetry: () => void }>
}

/** What a panel that opens and closes is told; other parts have none of it. */
interface PanelProps {
  isOpen?: boolean
  onOpenChange?: (isOpen: boolean) => void
  onDismiss?: () => void
}

const Nothing = () => null

/**
 * React's own lazy components keep their stand-in for 300 ms, however soon the file is there; these don't. A panel that
 * did not load counts as closed, and every opening asks for it again.
 */
function lazyFile<Props extends object>(load: FileLoader<Props>, { Waiting, Failed }: StandIns) {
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
    return hasFailed ? <Failed onRetry={() => setFailure(undefined)} /> : <Waiting />
  }
  return Object.assign(LazyFile, { preload })
}

interface Part {
  preload: () => Promise<unknown>
}

/** Every screen so far, in the order in which the files that know them came. */
export const lazyScreens: Part[] = []

/**
 * A screen of its own file, loaded when it is first opened; one that did not load is asked for again next time. The
 * parts that it shows at once arrive with it, so that nothing moves away under a finger. A form doesn't open without
 * the pages that tell what came of its sending: what was sent would look failed.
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
  const Screen = lazyFile(loadAll, { Waiting: LoadingPage, Failed: NotLoadedPage })
  lazyScreens.push(Screen)
  return Screen
}

/** A part of a screen, which leaves the rest of it alone when its file does not load. */
export const lazyPart = <Props extends object>(
  load: FileLoader<Props>,
  { Waiting = Nothing, Failed = Nothing }: Partial<StandIns> = {},
) => lazyFile(load, { Waiting, Failed })
