/** Encodes an e-mail for a URL, except for its "@": some mail programs and outside services expect it as it is. */
export const encodeEmail = (email: string) => encodeURIComponent(email).replaceAll('%40', '@')
