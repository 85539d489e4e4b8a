export default function ServicesMenuPage() {
  return null
}
