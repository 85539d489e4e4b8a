/** Breakpoints, in pixels. In style sheets: "@media (width >= --desk)". */
export const WINDOW_WIDTHS = { tablet: 768, desk: 1024, wide: 1366 } as const

/** The browser's default font size, which all widths assume; users can change it in the settings. */
export const DEFAULT_FONT_SIZE = 16
