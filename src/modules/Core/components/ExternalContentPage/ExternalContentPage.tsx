export default function ExternalContentPage() {
  return null
}
