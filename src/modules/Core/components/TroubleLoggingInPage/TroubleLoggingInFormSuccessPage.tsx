export default function TroubleLoggingInFormSuccessPage() {
  return null
}
