/** A unique id for an element, such as "1730286000000-k3j9x0a1b". */
export const generateUniqueId = () => `${Date.now()}-${Math.random().toString(36).slice(2, 11)}`
