/** Only for Latin letters: in other scripts, marks make a different letter. */
export const removeAccents = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/(\p{Script=Latin})[\u0300-\u036F]+/gu, '$1')
    .normalize('NFC')
