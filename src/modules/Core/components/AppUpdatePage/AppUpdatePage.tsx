export default function AppUpdatePage() {
  return null
}
