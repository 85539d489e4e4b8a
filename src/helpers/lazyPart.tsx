import { type ComponentType, useEffect, useEffectEvent, useState } from 'react'
import { logError } from '@/telemetry/logError'
import { retryFile } from './retryFile'

export type FileLoader<Props> = () => Promise<{ default: ComponentType<Props> }>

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
 * A lazy component within a screen; the rest of the screen stays when its file fails to load. Unlike with `React.lazy`,
 * the fallback goes as soon as the file is there, not after 300 ms. A panel whose file fails to load is closed again,
 * and the next opening retries.
 */
export function lazyPart<Props extends object>(
  load: FileLoader<Props>,
  { Waiting = Nothing, Failed = Nothing }: Partial<Fallbacks> = {},
) {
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
