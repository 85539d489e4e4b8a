export function useUrlListener() {}
