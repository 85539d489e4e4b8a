/*
 * Shows the framed landscape scene, which is imported when the loader runs.
 */
import { picture } from './picture'

export const DefaultPlaceholderImage = picture(() => import('./scenes/Placeholder'))
