/*
 * Matches viewports up to 991 px wide at the default font size; the rem limit scales with the
 * browser's own.
 */
import { DEFAULT_FONT_SIZE } from '@/config/constants'

export const SMALL_SCREEN = `(max-width: ${991 / DEFAULT_FONT_SIZE}rem)`

export const isSmallScreen = () => window.matchMedia(SMALL_SCREEN).matches
