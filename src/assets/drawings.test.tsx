/*
 * Checks the drawings in a real browser, since clipping and colours depend on layout and computed
 * styles. The first two tests run over every export of the matched modules, so a new drawing is
 * covered as soon as its file name fits a pattern. The others use small samples to pin down
 * attributes, the colours that style rules give, and a failed load.
 */
import { type ComponentType } from 'react'
import { describe, expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { drawing, square, type DrawingProps } from './drawing'
import { ArrowDownIcon } from './icons/legacy/ArrowDownIcon'
import { ArrowLeftIcon } from './icons/legacy/ArrowLeftIcon'
import { FilledCheckCircleIcon } from './icons/legacy/FilledCheckCircleIcon'
import { Bell24Icon } from './icons/line/Bell24Icon'
import { BellFill24Icon } from './icons/line/BellFill24Icon'
import { Location24Icon } from './icons/line/Location24Icon'
import { illustration } from './illustrations/illustration'
import { withIconAria } from './withIconAria'

type Drawing = ComponentType<DrawingProps>

/**
 * Loaded eagerly, so that the list is complete before the tests below use it.
 */
const files = import.meta.glob<Record<string, Drawing>>(
  ['./icons/{legacy,line}/*.tsx', './illustrations/*Illustration.tsx', './pictures/*{Image,Picture}.tsx'],
  { eager: true },
)
/**
 * Each export counts as a drawing, so a helper exported from one of these modules would be
 * rendered as well. The export's name becomes the element's id in the tests.
 */
const drawings = Object.values(files).flatMap(exports =>
  Object.entries(exports).map(([name, Drawing]) => ({ name, Drawing })),
)

const SHAPES = 'path, rect, circle, ellipse, image'

async function show(Drawing: Drawing, props: DrawingProps = {}) {
  const { container } = await render(<Drawing {...props} />)
  const svg = container.querySelector('svg')
  if (!svg) throw new Error('nothing drawn')
  return svg
}

/** How far a shape, its outline included, reaches over the edges of the frame. */
function overhang(shape: SVGGraphicsElement, frame: DOMRect) {
  const box = shape.getBoundingClientRect()
  const { stroke, strokeWidth } = getComputedStyle(shape)
  // The lengths `a` and `b` show how far one unit to the right reaches on the screen, so their
  // hypotenuse is the scale, even for a rotated shape. It presumes equal scaling in both
  // directions.
  const { a, b } = shape.getScreenCTM() ?? new DOMMatrix()
  // Half of a stroke lies outside the shape's path. In a 24-unit icon shown 300 pixels wide the
  // scale is 12.5, so a stroke of 1.5 adds 0.75 × 12.5 = 9.375 pixels.
  const outline = stroke === 'none' ? 0 : (parseFloat(strokeWidth) / 2) * Math.hypot(a, b)
  // The distance to the nearest edge of the frame; negative if the shape itself crosses one.
  const inner = Math.min(
    box.left - frame.left,
    box.top - frame.top,
    frame.right - box.right,
    frame.bottom - box.bottom,
  )
  // Positive only if something sticks out: an outline of 9.375 at a distance of 10 gives -0.625
  // and fits.
  return outline - inner
}

test('every drawing shows something, and nothing of it is cut off', async () => {
  const { container } = await render(
    drawings.map(({ name, Drawing }) => (
      <Drawing key={name} id={name} style={{ width: 300, height: 'auto' }} />
    )),
  )
  // Illustrations come from a loader that returns a promise, so their shapes may appear after the
  // first render.
  await expect.poll(() => container.querySelectorAll(`svg:not(:has(${SHAPES}))`)).toHaveLength(0)

  // With `preserveAspectRatio` a picture may be meant to run over its frame, so those drawings are
  // left out. The child selector passes over nested `svg` elements.
  const whole = [...container.querySelectorAll(':scope > svg:not([preserveAspectRatio])')]
  const cut = whole.filter(svg => {
    const shapes = [...svg.querySelectorAll<SVGGraphicsElement>(SHAPES)]
    // Allows one screen pixel for rounding, which is 0.08 units in a 24-unit icon at this width.
    return shapes.some(shape => overhang(shape, svg.getBoundingClientRect()) > 1)
  })
  expect(cut.map(({ id }) => id)).toEqual([])
})

test('two drawings share a picture only where they mean the same', async () => {
  const { container } = await render(drawings.map(({ name, Drawing }) => <Drawing key={name} id={name} />))
  await expect.poll(() => container.querySelectorAll('svg:empty')).toHaveLength(0)
  // Compares only what is inside the `svg`: drawings with equal content but different frames still
  // fall into one group.
  const names = Map.groupBy(drawings, ({ name }) => container.querySelector(`#${name}`)?.innerHTML)
  const shared = [...names.values()]
    .filter(group => group.length > 1)
    .map(group => group.map(({ name }) => name).join(' '))
  // Names in a pair follow the order of `drawings`, and the pairs are sorted as strings. A new
  // intended pair has to be entered in that order.
  expect(shared.toSorted()).toEqual([
    'Close24Icon CrossIcon',
    'ContentTileDefaultImage DefaultContentImage',
    'EmailIcon Email24Icon',
    'EventIcon Event24Icon',
    'NavArrowRightIcon ArrowRight24Icon',
    'RestaurantIcon Restaurant24Icon',
    'SearchIcon Search24Icon',
    'StarFilledIcon StarFilled24Icon',
    'StarOutlinedIcon StarOutlined24Icon',
  ])
})

/**
 * The simplest possible drawing, so that the attributes under test come from `drawing` or
 * `withIconAria` alone.
 */
const Plain = drawing(square(24), <path d="M0 0h24v24z" />)
const Named = withIconAria(Plain)

describe('names and attributes', () => {
  test.each<[string, Drawing, DrawingProps, Record<string, string | null>]>([
    [
      'a caller overlays the frame',
      Plain,
      { width: 40, fill: 'red' },
      { width: '40', height: '24', viewBox: '0 0 24 24', fill: 'red' },
    ],
    [
      'a title id labels the drawing',
      Plain,
      { title: 'Close', titleId: 'a' },
      { 'aria-labelledby': 'a', 'aria-label': null },
    ],
    ['an icon without a name is hidden', Named, {}, { 'aria-hidden': 'true', 'aria-label': null }],
    ['a title names it', Named, { title: 'Close' }, { 'aria-hidden': 'false', 'aria-label': 'Close' }],
    [
      'a label wins over the title',
      Named,
      { title: 'Close', 'aria-label': 'Shut' },
      { 'aria-hidden': 'false', 'aria-label': 'Shut' },
    ],
    [
      'the caller may hide a named icon',
      Named,
      { 'aria-label': 'Shut', 'aria-hidden': true },
      { 'aria-hidden': 'true' },
    ],
  ])('%s', async (_, Drawing, props, expected) => {
    const svg = await show(Drawing, props)
    // A missing attribute reads as null, so null in the table demands its absence. Attributes that
    // a row doesn't list go unchecked.
    const found = Object.keys(expected).map(name => [name, svg.getAttribute(name)])
    expect(Object.fromEntries(found)).toEqual(expected)
  })

  test('the title comes first, and only when it has text', async () => {
    const titled = await show(Plain, { title: 'Close', titleId: 'a' })
    expect(titled.firstElementChild?.outerHTML).toBe('<title id="a">Close</title>')
    // An empty string is falsy, so no `title` element is created for it.
    const untitled = await show(Plain, { title: '' })
    expect(untitled.querySelector('title')).toBeNull()
  })
})

/**
 * Written the way `getComputedStyle` returns colours, because the test compares strings. The three
 * colours of the theme differ, so a result shows which source it came from.
 */
const PRIMARY = 'rgb(1, 2, 3)'
const SUCCESS = 'rgb(4, 5, 6)'
const theme = { '--ink-primary': PRIMARY, '--color-success': SUCCESS, color: 'rgb(7, 8, 9)' }

// Each row gives an icon with its props, the part to look at, the paint to read and the colour
// expected there.
test.each<[string, Drawing, DrawingProps, string, 'fill' | 'stroke', string]>([
  [
    'a stroke role colours the lines',
    ArrowDownIcon,
    { className: 'icon_primary' },
    'path',
    'stroke',
    PRIMARY,
  ],
  ['and leaves fills as drawn', ArrowDownIcon, { className: 'icon_primary' }, 'path', 'fill', 'none'],
  [
    'a fill role colours the body',
    FilledCheckCircleIcon,
    { className: 'icon_success_filled' },
    'path',
    'fill',
    SUCCESS,
  ],
  ['without a rule the back arrow is unpainted', ArrowLeftIcon, {}, 'path', 'fill', 'none'],
  ['a fill on the icon paints it', ArrowLeftIcon, { style: { fill: PRIMARY } }, 'path', 'fill', PRIMARY],
  [
    'a stroke on the icon draws the bell',
    Bell24Icon,
    { style: { stroke: PRIMARY } },
    'g path',
    'stroke',
    PRIMARY,
  ],
  ['the solid bell takes the fill around it', BellFill24Icon, {}, 'path', 'fill', 'rgb(0, 0, 0)'],
  [
    'a service icon shows in its text colour',
    Location24Icon,
    { className: 'service_icon', style: { color: PRIMARY } },
    'g path',
    'stroke',
    PRIMARY,
  ],
])('%s', async (_, Icon, props, part, paint, expected) => {
  const { container } = await render(
    <div style={theme}>
      <Icon {...props} />
    </div>,
  )
  // Takes the first match only. The rows with `g path` pass over shapes outside a group, such as a
  // filled accent.
  const shape = container.querySelector(`svg ${part}`)
  // If no shape matches, null is compared with the colour, and the test fails.
  expect(shape && getComputedStyle(shape)[paint]).toBe(expected)
})

test('an illustration that cannot be loaded leaves the screen standing', async () => {
  // The loader rejects at once. An error that got through to React's root would unmount the whole
  // tree, the text beside the illustration included.
  const Lost = illustration(() => Promise.reject(new Error('offline')))
  const screen = await render(
    <div>
      <Lost />
      Your request was sent
    </div>,
  )
  await expect.element(screen.getByText('Your request was sent')).toBeVisible()
})
