export default function WorkplaceLogin() {
  return null
}
