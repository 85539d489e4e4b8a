export default function QrLandingPage() {
  return null
}
