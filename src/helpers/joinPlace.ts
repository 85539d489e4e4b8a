/** "Mill Yard / East wing / 2.14", without what is not known. */
export const joinPlace = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' / ')
