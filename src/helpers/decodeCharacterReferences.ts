/** Server texts may hold references such as "&amp;"; markup in them stays text. */
export const decodeCharacterReferences = (text: string) =>
  new DOMParser().parseFromString(text.replaceAll('<', '&lt;'), 'text/html').body.textContent
