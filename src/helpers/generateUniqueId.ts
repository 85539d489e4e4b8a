/** An id for an element of the page, e.g. "1730286000000-k3j9x0a1b". */
export const generateUniqueId = () => `${Date.now()}-${Math.random().toString(36).slice(2, 11)}`
