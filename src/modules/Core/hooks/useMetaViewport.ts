export function useMetaViewport() {}
