/** Where layouts change, in pixels. Style sheets write "@media (width >= --desk)". */
export const WINDOW_WIDTHS = { tablet: 768, desk: 1024, wide: 1366 } as const
