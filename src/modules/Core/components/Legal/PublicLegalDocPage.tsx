export default function PublicLegalDocPage() {
  return null
}
