export default function GuestRegistrationSuccess() {
  return null
}
