export function useDataTracking() {}
