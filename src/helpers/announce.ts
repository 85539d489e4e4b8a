/** Screen readers repeat a text only if it is removed for a moment before it is set again. */
const PAUSE = 100

/** After this time the text goes, as screen readers would find it again at the end of every later page. */
const LIFETIME = 5000

let next: ReturnType<typeof setTimeout> | undefined

/** Announces a text to screen readers. A later text replaces one that has not been announced yet. */
export function announce(text: string) {
  const region = document.getElementById('announcer')
  if (!region) return
  const clear = () => (region.textContent = '')
  clear()
  clearTimeout(next)
  next = setTimeout(() => {
    region.textContent = text
    next = setTimeout(clear, LIFETIME)
  }, PAUSE)
}
