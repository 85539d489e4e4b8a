/** Marks a toast that stays until it is closed. */
export const LASTING = 'lasting'

/** How far the page has moved down, in pixels. */
let room = 0

/** How far the toasts that stay reach into the page, without the animation that brings them in. */
function measureRoom(outlet: Element, page: Element | null) {
  const last = [...outlet.querySelectorAll<HTMLElement>(`.${LASTING}`)].at(-1)
  const list = last?.offsetParent
  if (!list) return 0
  const lowerEdge = list.getBoundingClientRect().top + last.offsetTop + last.offsetHeight
  // A page that is still loading will begin where a phone has its toasts.
  return Math.max(0, lowerEdge - (page ?? list).getBoundingClientRect().top)
}

function makeRoom(outlet: Element) {
  const page = document.getElementById('Content')
  const newRoom = measureRoom(outlet, page)
  const change = newRoom - room
  if (change === 0) return
  room = newRoom
  const position = page?.scrollTop
  document.documentElement.style.setProperty('--toast-room', `${room}px`)
  // Who has scrolled goes on seeing the same lines, as the next tap would otherwise hit another one.
  if (position) page.scrollTop = position + change
}

/** Toasts that stay would hide what a page has at its top, such as an error or a search field, so it moves down. */
export function keepPageBelowToasts(outlet: Element | null) {
  if (!outlet) return undefined
  const update = () => makeRoom(outlet)
  const changes = new MutationObserver(update)
  // The next page may begin at another height.
  changes.observe(document.body, { childList: true, subtree: true })
  window.addEventListener('resize', update)
  return () => {
    changes.disconnect()
    window.removeEventListener('resize', update)
  }
}
