export default function ResetEmailSent() {
  return null
}
