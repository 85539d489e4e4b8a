import { history } from '@/helpers/history'

/** What a press is for; the text or icon inside may change under the pointer. */
const CONTROLS = 'a, button, label, input, [tabindex]'
const LONGEST_DOUBLE_TAP = 400
const FINGERTIP = 44

interface Press {
  control: Element | null | undefined
  page: string
}

/**
 * The second press of a double click is meant for what took the first one. Where that has led to another page, or has
 * opened a dialog, whatever stands on the same spot now takes no notice of it.
 */
export function keepPressesOnTheirPage() {
  let latest: PointerEvent | undefined
  let isDoubleTap = false
  let press: Press | undefined
  let first: Press | undefined

  const isSameSpot = (event: PointerEvent, other: PointerEvent) =>
    Math.hypot(event.clientX - other.clientX, event.clientY - other.clientY) < FINGERTIP

  document.addEventListener(
    'pointerdown',
    event => {
      // Browsers count the clicks of a mouse, but not the taps of a finger.
      isDoubleTap =
        latest !== undefined &&
        event.pointerType !== 'mouse' &&
        event.timeStamp - latest.timeStamp < LONGEST_DOUBLE_TAP &&
        isSameSpot(event, latest)
      latest = event
      press = { control: (event.target as Element).closest(CONTROLS), page: history.location.pathname }
    },
    true,
  )
  document.addEventListener(
    'click',
    event => {
      const isFromKeyboard = event.detail === 0
      if (isFromKeyboard) return
      if (event.detail === 1 && !isDoubleTap) first = press
      if (press?.control === first?.control && press?.page === first?.page) return
      event.preventDefault()
      event.stopPropagation()
    },
    true,
  )
}
