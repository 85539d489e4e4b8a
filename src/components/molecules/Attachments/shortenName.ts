/** Cuts a long name and puts what follows its last dot behind the cut. */
export const shortenName = (name: string, maxLength: number) =>
  name.length > maxLength ? `${name.slice(0, maxLength)}… .${name.split('.').pop()}` : name
