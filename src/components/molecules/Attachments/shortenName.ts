/** Truncates a long file name, but keeps its extension. */
export const shortenName = (name: string, maxLength: number) =>
  name.length > maxLength ? `${name.slice(0, maxLength)}… .${name.split('.').pop()}` : name
