export function useNotifications(_contactId: string) {}
