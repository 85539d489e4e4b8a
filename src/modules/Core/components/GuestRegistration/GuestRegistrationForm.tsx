export default function GuestRegistrationForm() {
  return null
}
