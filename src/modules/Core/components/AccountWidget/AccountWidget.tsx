export function AccountWidget(_props: { hide?: boolean }) {
  return null
}
