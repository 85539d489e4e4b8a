import { type FileLoader, lazyPart } from '@/helpers/lazyPart'
import { lazyScreen } from '@/helpers/lazyScreen'
import { withTexts } from './moduleFiles'

/** Lets another module use a component of this one, which loads lazily together with its texts. */
export const lendPart = <Props extends object>(moduleId: string, load: FileLoader<Props>) =>
  lazyPart(() => withTexts(moduleId, load))

/** The same for a whole screen, with the loading page as its fallback. */
export const lendScreen = <Props extends object>(moduleId: string, load: FileLoader<Props>) =>
  lazyScreen(() => withTexts(moduleId, load))
