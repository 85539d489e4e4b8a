export default function NotificationsList() {
  return null
}
