/*
 * Gives `DefaultContentImage` a second name; both are the same component.
 */
import { DefaultContentImage } from './DefaultContentImage'

export const ContentTileDefaultImage = DefaultContentImage
