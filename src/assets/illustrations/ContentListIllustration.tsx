/*
 * Loads the content list scene after the page that shows it.
 */
import { illustration } from './illustration'

export const ContentListIllustration = illustration(() => import('./scenes/ContentList'))
