export default function LegalRoutes() {
  return null
}
