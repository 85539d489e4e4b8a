export default function AccountInformationPage() {
  return null
}
