/*
 * Shows the scene with two buildings, imported when the loader runs.
 */
import { picture } from './picture'

export const SitePlaceholderPicture = picture(() => import('./scenes/SitePlaceholder'))
