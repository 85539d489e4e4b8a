/** Only Latin letters lose their accents; in other scripts a letter without its mark is another letter. */
export const removeAccents = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/(\p{Script=Latin})[\u0300-\u036F]+/gu, '$1')
    .normalize('NFC')
