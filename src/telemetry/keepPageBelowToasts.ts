/** Marks a toast that stays until it is closed. */
export const LASTING = 'lasting'

/** How far the page has moved down, in pixels. */
let room = 0

/** The lower edge of the last toast that stays, without the animation that brings it in. */
function findLowerEdge() {
  const last = [...document.querySelectorAll<HTMLElement>(`.${LASTING}`)].at(-1)
  const list = last?.offsetParent
  return list ? list.getBoundingClientRect().top + last.offsetTop + last.offsetHeight : 0
}

function makeRoom() {
  const page = document.getElementById('Content')
  const newRoom = page ? Math.max(0, findLowerEdge() - page.getBoundingClientRect().top) : 0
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
  const changes = new MutationObserver(makeRoom)
  changes.observe(outlet, { childList: true, subtree: true })
  window.addEventListener('resize', makeRoom)
  return () => {
    changes.disconnect()
    window.removeEventListener('resize', makeRoom)
  }
}
