export function AccountOnboardingLocation() {
  return null
}
