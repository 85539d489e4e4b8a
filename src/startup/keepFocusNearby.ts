import { isComingBack } from '@/helpers/backButton'
import { history } from '@/helpers/history'
import { sleep } from '@/helpers/misc/wait'

/** No fields, which would open a phone's keyboard. */
const CONTROLS = 'a[href], button, [tabindex="0"]'
const PAGES = 'main, [role="dialog"], [role="alertdialog"]'

/** Those who place the focus themselves, a new page or a closing dialog, come first. */
const OTHERS_TURN = 50
const ROW_TRIES = 20

interface Row {
  name: string
  /** Its place among those of the same name. */
  index: number
}

/** What had the focus last, and all that lay around it. */
let focusPath: Element[] = []

/** Nobody has chosen anything on the page yet. */
const isFocusFree = () => document.activeElement?.matches('body, main') ?? true

/** Times and marks of a row change; its title stays. */
const getName = (control: Element) =>
  control.getAttribute('aria-label') ?? (control.querySelector('h2') ?? control).textContent

const findNamesakes = (page: Element, name: string) =>
  [...page.querySelectorAll<HTMLElement>(CONTROLS)].filter(control => getName(control) === name)

const findControl = (place: Element) =>
  place.matches(PAGES) || place.matches(CONTROLS) ? place : place.querySelector(CONTROLS)

/** The keyboard goes on beside what was removed, not from the document's start. */
async function leaveRemoved(records: MutationRecord[]) {
  const [focused] = focusPath
  if (!focused || focused.isConnected) return
  const removal = records.find(({ removedNodes }) => [...removedNodes].some(node => node.contains(focused)))
  const places = [removal?.nextSibling, removal?.previousSibling, ...focusPath]
  focusPath = []
  await sleep(OTHERS_TURN)
  if (document.activeElement !== document.body) return
  for (const place of places) {
    if (!(place instanceof Element) || !place.isConnected) continue
    if (!place.closest(PAGES)) return
    const control = findControl(place)
    if (control instanceof HTMLElement) {
      control.focus({ preventScroll: true })
      return
    }
  }
}

/** The control in which the user left the page. */
function readRow(): Row | undefined {
  const page = focusPath.find(element => element.matches('main'))
  const [control] = focusPath
  if (!page || !control || control === page) return undefined
  const name = getName(control)
  return { name, index: findNamesakes(page, name).indexOf(control as HTMLElement) }
}

/** Lists take their time to be drawn. */
async function returnTo({ name, index }: Row) {
  for (let tries = 0; tries < ROW_TRIES; tries++) {
    await sleep(OTHERS_TURN)
    if (!isFocusFree()) return
    const row = findNamesakes(document.querySelector('main') ?? document.body, name)[index]
    if (!row) continue
    row.focus({ preventScroll: true })
    return
  }
}

/** Keeps the focus where the user works: beside what was removed and, after a step back, in the row that was opened. */
export function keepFocusNearby() {
  const rows = new Map<string, Row | undefined>()
  let { pathname } = history.location

  document.addEventListener('focusin', event => {
    focusPath = event.composedPath().filter(target => target instanceof Element)
  })
  new MutationObserver(records => void leaveRemoved(records)).observe(document.body, {
    childList: true,
    subtree: true,
  })
  history.listen(location => {
    if (location.pathname === pathname) return
    rows.set(pathname, readRow())
    pathname = location.pathname
    const row = isComingBack() ? rows.get(pathname) : undefined
    if (row) void returnTo(row)
  })
}
