export function NotificationsWidget(_props: { hide?: boolean }) {
  return null
}
