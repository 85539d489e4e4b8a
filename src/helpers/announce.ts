/** Readers that see the text of a moment ago taken back and put up again say it again. */
const PAUSE = 100

let next: ReturnType<typeof setTimeout> | undefined

/** Tells those who listen what others see change. It waits for its turn, and the latest text replaces the one before. */
export function announce(text: string) {
  const region = document.getElementById('announcer')
  if (!region) return
  region.textContent = ''
  clearTimeout(next)
  next = setTimeout(() => (region.textContent = text), PAUSE)
}
