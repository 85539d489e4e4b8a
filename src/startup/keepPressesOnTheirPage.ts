import { history } from '@/helpers/history'

/** What a press is for; the text or icon inside may change under the pointer. */
const CONTROLS = 'a, button, label, input, [tabindex]'
const LONGEST_DOUBLE_TAP = 400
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

/** Controls that have seen a pointer go down make up for a click that does not reach them. */
const cancel = ({ target, pointerId, pointerType }: PointerEvent) =>
  target?.dispatchEvent(new PointerEvent('pointercancel', { pointerId, pointerType, bubbles: true }))

/**
 * The second press of a double click is meant for what took the first one. Where that has led to another page, or has
 * opened a dialog, whatever stands on the same spot now takes no notice of it.
 */
export function keepPressesOnTheirPage() {
  let first: Press | undefined
  let latest: Press | undefined
  let isDoubleTap = false

  const isStray = () => latest?.control !== first?.control || latest?.page !== first?.page

  function judgePointer(pointer: PointerEvent) {
    // Browsers count the clicks of a mouse, but not the taps of a finger.
    isDoubleTap =
      latest !== undefined &&
      pointer.pointerType !== 'mouse' &&
      pointer.timeStamp - latest.pointer.timeStamp < LONGEST_DOUBLE_TAP &&
      isSameSpot(pointer, latest.pointer)
    const control = (pointer.target as Element).closest(CONTROLS)
    latest = { pointer, control, page: history.location.pathname }
    if (isDoubleTap && isStray()) refuse(pointer)
  }

  function judgeClick(event: MouseEvent) {
    const isFromKeyboard = event.detail === 0
    if (isFromKeyboard) return
    if (event.detail === 1 && !isDoubleTap) first = latest
    if (!isStray()) return
    if (event.type === 'mousedown' && latest) cancel(latest.pointer)
    refuse(event)
  }

  document.addEventListener('pointerdown', judgePointer, true)
  document.addEventListener('mousedown', judgeClick, true)
  document.addEventListener('click', judgeClick, true)
}
