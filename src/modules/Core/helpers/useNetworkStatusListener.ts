export function useNetworkStatusListener() {}
