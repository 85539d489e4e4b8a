import { history } from '@/helpers/history'
import { sleep } from '@/helpers/misc/wait'

/** Without text fields, because focusing them opens a phone's keyboard. */
const CONTROLS = 'a[href], button, [tabindex="0"]'
const PAGES = 'main, [role="dialog"], [role="alertdialog"]'
const LIST_ITEMS = 'li, [role="listitem"]'

/** Lets other code set the focus first, such as a new page or a closing dialog. */
const FOCUS_DELAY = 50
const ROW_TRIES = 20

interface Row {
  name: string
  /** The index among controls of the same name. */
  index: number
}

/** The element that had the focus last, and its ancestors. */
let focusPath: Element[] = []
/** The same for the last one in the page itself, not in a dialog or notice above it. */
let pagePath: Element[] = []
/** The items after and before it, if it is in a list. */
let neighbours: Element[] = []

const isFocusLost = () => document.activeElement === document.body

/** Whether the user has not focused any control of the page yet. */
const isFocusFree = () => document.activeElement?.matches('body, main') ?? true

/** Only the title of a row: its other texts may change, such as times. */
const getName = (control: Element) =>
  control.getAttribute('aria-label') ?? (control.querySelector('h2') ?? control).textContent

const findByName = (page: Element, name: string) =>
  [...page.querySelectorAll<HTMLElement>(CONTROLS)].filter(control => getName(control) === name)

const findControl = (place: Element) =>
  place.matches(PAGES) || place.matches(CONTROLS) ? place : place.querySelector(CONTROLS)

const findListItem = (path: Element[]) => path.find(element => element.matches(LIST_ITEMS))

/** A control of the next list item, or else of the previous one, also if the list has been loaded again. */
function findNeighbour(page: Element) {
  for (const neighbour of neighbours) {
    const control = findControl(neighbour)
    const found = control?.isConnected ? control : control && findByName(page, getName(control))[0]
    if (found) return found
  }
  return undefined
}

/** If a list item was removed, alone or with its list. Waits for a list that is loading again. */
async function findBesideItem() {
  for (let tries = 0; tries < ROW_TRIES; tries++) {
    await sleep(FOCUS_DELAY)
    const page = document.querySelector('main')
    if (!page || !isFocusLost() || findListItem(pagePath)?.isConnected !== false) return undefined
    const control = findNeighbour(page)
    if (control || !page.querySelector('[aria-busy="true"]')) return control
  }
  return undefined
}

/**
 * If the focused element was removed, focuses a control beside it. By default, keyboard users would start again at the
 * top of the document.
 */
async function focusBesideRemoved(records: MutationRecord[]) {
  const [focused] = focusPath
  if (!focused || focused.isConnected) return
  const removal = records.find(({ removedNodes }) => [...removedNodes].some(node => node.contains(focused)))
  const places = [removal?.nextSibling, removal?.previousSibling, ...focusPath, ...pagePath]
  focusPath = []
  const besideItem = await findBesideItem()
  if (!isFocusLost()) return
  for (const place of [besideItem, ...places, document.querySelector('main')]) {
    if (!(place instanceof Element) || !place.isConnected || !place.closest(PAGES)) continue
    const control = findControl(place)
    if (control instanceof HTMLElement) control.focus({ preventScroll: true })
    // Disabled controls take no focus.
    if (!isFocusLost()) return
  }
}

/** The control that had the focus when the user left the page. */
function readRow(): Row | undefined {
  const page = focusPath.find(element => element.matches('main'))
  const [control] = focusPath
  if (!page || !control || control === page) return undefined
  const name = getName(control)
  return { name, index: findByName(page, name).indexOf(control as HTMLElement) }
}

/** Tries several times, because the list may still be loading. */
async function focusRow({ name, index }: Row) {
  for (let tries = 0; tries < ROW_TRIES; tries++) {
    await sleep(FOCUS_DELAY)
    if (!isFocusFree()) return
    const row = findByName(document.querySelector('main') ?? document.body, name)[index]
    if (!row) continue
    row.focus({ preventScroll: true })
    return
  }
}

/**
 * Restores a lost focus: beside an element that was removed and, when the user goes back to a list, in the row that
 * they had opened.
 */
export function keepFocusNearby() {
  const rows = new Map<string, Row | undefined>()
  let { pathname } = history.location

  document.addEventListener('focusin', event => {
    focusPath = event.composedPath().filter(target => target instanceof Element)
    if (!focusPath.some(element => element.matches('main'))) return
    pagePath = focusPath
    const item = findListItem(pagePath)
    neighbours = [item?.nextElementSibling, item?.previousElementSibling].filter(
      element => element instanceof Element,
    )
  })
  new MutationObserver(records => void focusBesideRemoved(records)).observe(document.body, {
    childList: true,
    subtree: true,
  })
  history.listen(location => {
    if (location.pathname === pathname) return
    rows.set(pathname, readRow())
    pathname = location.pathname
    const row = history.isComingBack ? rows.get(pathname) : undefined
    if (row) void focusRow(row)
  })
}
