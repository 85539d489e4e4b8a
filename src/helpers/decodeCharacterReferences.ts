/** Decodes references such as "&amp;" in texts from the server. Markup stays plain text. */
export const decodeCharacterReferences = (text: string) =>
  new DOMParser().parseFromString(text.replaceAll('<', '&lt;'), 'text/html').body.textContent
