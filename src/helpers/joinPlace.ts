/** "Mill Yard / East wing / 2.14", without missing parts. */
export const joinPlace = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' / ')
