/** Only Latin accents go; composed again, the scripts that are written in parts keep theirs. */
export const removeAccents = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/[\u0300-\u036F]/g, '')
    .normalize('NFC')
