/*
 * Second name for Close24Icon; changing that drawing changes this one too.
 */
import { Close24Icon } from './Close24Icon'

export const CrossIcon = Close24Icon
