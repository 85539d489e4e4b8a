export default function IdpLoginPage() {
  return null
}
