import { type ComponentType, use } from 'react'

interface ScreenFile<Props> {
  default: ComponentType<Props>
}

/** A screen of its own file, loaded when it is first opened; one that did not load is asked for again next time. */
export function lazyScreen<Props extends object>(load: () => Promise<ScreenFile<Props>>) {
  let loading: Promise<ScreenFile<Props> | { error: unknown }> | undefined

  return function LazyScreen(props: Props) {
    loading ??= load().catch((error: unknown) => ({ error }))
    const file = use(loading)
    if ('error' in file) {
      // Only after this failure has reached the error boundary, which draws a second time to be sure.
      setTimeout(() => (loading = undefined))
      throw file.error
    }
    return <file.default {...props} />
  }
}
