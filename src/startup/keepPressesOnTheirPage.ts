import { history } from '@/helpers/history'

/** Presses are compared by the control that they hit, as the text or icon inside may change between them. */
const CONTROLS = 'a, button, label, input, [tabindex]'
const MAX_DOUBLE_TAP_TIME = 400
/** Between two presses of an impatient user. */
const MAX_PAUSE = 1000
const FINGERTIP = 44

interface Press {
  pointer: PointerEvent
  control: Element | null
  page: string
}

const isSameSpot = (pointer: PointerEvent, other: PointerEvent) =>
  Math.hypot(pointer.clientX - other.clientX, pointer.clientY - other.clientY) < FINGERTIP

function refuse(event: Event) {
  event.preventDefault()
  event.stopImmediatePropagation()
}

/** Without this, a control that got the `pointerdown` would act on it even though its click never arrives. */
const cancel = ({ target, pointerId, pointerType }: PointerEvent) =>
  target?.dispatchEvent(new PointerEvent('pointercancel', { pointerId, pointerType, bubbles: true }))

/**
 * Ignores the second press of a double click when the first one has opened another page or a dialog: it would hit
 * whatever is now at the same spot. Once a control has been pressed twice, the rest of a slower burst is ignored on
 * another page, too.
 */
export function keepPressesOnTheirPage() {
  let first: Press | undefined
  let latest: Press | undefined
  let isRepeated = false
  /** The number of successive presses at the position of the first one, on the same control. */
  let burst = 0

  const isStray = () => latest?.control !== first?.control || latest?.page !== first?.page

  function judgePointer(pointer: PointerEvent) {
    const isNear = latest !== undefined && isSameSpot(pointer, latest.pointer)
    const pause = isNear ? pointer.timeStamp - latest!.pointer.timeStamp : Infinity
    const control = (pointer.target as Element).closest(CONTROLS)
    latest = { pointer, control, page: history.location.pathname }
    // Browsers count the clicks of a mouse, but not the taps of a finger.
    const isDoubleTap = pointer.pointerType !== 'mouse' && pause < MAX_DOUBLE_TAP_TIME
    const isInBurst = pause < MAX_PAUSE
    isRepeated = isDoubleTap || (isInBurst && burst > 1 && latest.page !== first?.page)
    // While a form is being sent, there may be nothing to press where its button was.
    const isSameWish = !isStray() || control === null
    if (isStray() && isRepeated) refuse(pointer)
    else burst = isSameWish && isInBurst ? burst + 1 : 1
  }

  function judgeClick(event: MouseEvent) {
    const isFromKeyboard = event.detail === 0
    if (isFromKeyboard) return
    if (event.detail === 1 && !isRepeated) first = latest
    if (!isStray()) return
    if (event.type === 'mousedown' && latest) cancel(latest.pointer)
    refuse(event)
  }

  document.addEventListener('pointerdown', judgePointer, true)
  // Typing between two presses ends a burst.
  document.addEventListener('input', () => (burst = 0), true)
  document.addEventListener('mousedown', judgeClick, true)
  document.addEventListener('click', judgeClick, true)
}
