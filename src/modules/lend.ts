import type { ComponentType } from 'react'
import { lazyPart, lazyScreen } from '@/helpers/lazyScreen'
import { withTexts } from './moduleFiles'

type FileLoader<Props> = () => Promise<{ default: ComponentType<Props> }>

/** A part of a module's screens for another module's screen; it arrives with its own texts. */
export const lendPart = <Props extends object>(moduleId: string, load: FileLoader<Props>) =>
  lazyPart(() => withTexts(moduleId, load))

/** The same for a whole screen, which shows the loading page until it is there. */
export const lendScreen = <Props extends object>(moduleId: string, load: FileLoader<Props>) =>
  lazyScreen(() => withTexts(moduleId, load))
