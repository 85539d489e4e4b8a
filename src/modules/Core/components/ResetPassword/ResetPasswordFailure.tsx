export default function ResetPasswordFailure() {
  return null
}
