export default function OnboardingTunnel() {
  return null
}
