export default function PasswordForgotten() {
  return null
}
