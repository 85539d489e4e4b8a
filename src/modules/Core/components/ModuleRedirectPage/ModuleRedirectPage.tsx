export default function ModuleRedirectPage() {
  return null
}
