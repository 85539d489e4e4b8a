export default function AccountRoutes() {
  return null
}
