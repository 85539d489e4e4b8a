export default function LegalDocsPage() {
  return null
}
