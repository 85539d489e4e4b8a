/*
 * Placeholder picture for content, with its scene behind a dynamic import.
 */
import { picture } from './picture'

export const DefaultContentImage = picture(() => import('./scenes/Content'))
