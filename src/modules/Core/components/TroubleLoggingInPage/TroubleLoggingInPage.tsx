export default function TroubleLoggingInPage() {
  return null
}
