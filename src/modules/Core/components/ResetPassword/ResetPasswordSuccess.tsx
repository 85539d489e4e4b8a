export default function ResetPasswordSuccess() {
  return null
}
