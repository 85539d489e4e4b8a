/*
 * Exercises tiles with their actions, corner, children and skeleton in a real browser. Helpers
 * supply up to four named actions and read the test ids of the buttons on screen, which reveal
 * what has collapsed into the panel. Tests of links compare the path in the shared history before
 * and after a press, and tests of the layout compare measured boxes.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { ThumbsUpIcon } from '@/assets/icons/legacy/ThumbsUpIcon'
import { renderInApp } from '@/components/testing/renderInApp'
import { Size } from '@/config/constants'
import { history } from '@/helpers/history'
import { Tile } from './Tile'
import { TileSkeleton } from './TileSkeleton'

const names = ['Share', 'Like', 'Open', 'Delete']
/**
 * The icon is the first letter of the name, so the text of an entry in the panel reads "LLike" for
 * Like. At most four actions come back, however large the count.
 */
const actions = (count: number, onClick?: (name: string) => void) =>
  names.slice(0, count).map(name => ({ name, icon: name[0], onClick: () => onClick?.(name) }))
/**
 * Turns "tile-actions-more" into "more". Given a string, replace changes only the first match, so
 * "tile-actions-tile-actions" becomes "tile-actions".
 */
const buttonIds = () =>
  page
    .getByRole('button')
    .elements()
    .map(button => button.getAttribute('data-testid')?.replace('tile-actions-', ''))

// Without a number of its own the tile collapses from 3 actions on: two stay apart, while of three
// the first stays outside and the others go into the panel. Four stay apart below a limit of 5,
// and a limit of 0 puts even a single action into the panel.
test.each([
  [2, undefined, ['0', '1'], []],
  [3, undefined, ['more', 'first'], ['Like', 'Open']],
  [4, 5, ['0', '1', '2', '3'], []],
  [1, 0, ['tile-actions'], ['Share']],
])('%i actions that collapse from %s on', async (count, actionsCollapseAfter, shown, inPanel) => {
  await renderInApp(
    <Tile title="Soup" actions={actions(count)} actionsCollapseAfter={actionsCollapseAfter} />,
  )
  expect(buttonIds()).toEqual(shown)
  // Without collapsed actions there is no toggle to press.
  if (inPanel.length === 0) return

  await page.getByRole('button', { name: 'more actions' }).click()
  const entries = page.getByRole('dialog').getByRole('button')
  await expect.element(entries.first()).toBeVisible()
  // Cuts off the letter that stands for the icon.
  expect(entries.elements().map(entry => entry.textContent.slice(1))).toEqual(inPanel)
})

test('the panel closes before its action runs, and at a press elsewhere', async () => {
  const open: boolean[] = []
  const onTile = vi.fn()
  // Called 300 ms after the action, which leaves the panel time to vanish from the document. It
  // records whether a dialog is still there.
  const record = () => open.push(page.getByRole('dialog').elements().length > 0)
  await renderInApp(
    <Tile title="Soup" actions={actions(3, () => setTimeout(record, 300))} onClick={onTile} />,
  )
  const toggle = page.getByTestId('tile-actions-more')

  await toggle.click()
  await page.getByRole('button', { name: 'Like' }).click()
  // A single false means that the action ran once and that no dialog was left by then.
  await expect.poll(() => open).toEqual([false])

  await toggle.click()
  await expect.element(page.getByRole('dialog')).toBeVisible()
  await userEvent.click(document.body, { position: { x: 5, y: 300 } })
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  // Covers the toggle, the entry and the press outside: none of them may count as a press on the
  // tile.
  expect(onTile).not.toHaveBeenCalled()
})

test('keys and clicks reach what they are meant for, and never the tile around it', async () => {
  const pressed: string[] = []
  // Each handler leaves its name, so an event that bubbled too far would show as an additional
  // "tile".
  const press = (name: string) => () => void pressed.push(name)
  await renderInApp(
    <Tile
      title="Soup"
      onClick={press('tile')}
      cornerContent="★"
      onCornerClick={press('corner')}
      actions={[{ name: 'Share', onClick: press('share') }]}
    >
      <input aria-label="Note" />
      <button onClick={press('order')}>Order</button>
    </Tile>,
  )
  const pressOn = async (target: HTMLElement | SVGElement, keys: string) => {
    target.focus()
    await userEvent.keyboard(keys)
    // Empties the list while returning it, so that each check sees only the presses its own keys
    // caused.
    return pressed.splice(0)
  }
  const find = (name: string) => page.getByRole('button', { name }).element()

  expect(await pressOn(page.getByTestId('tile').element(), '{Enter}')).toEqual(['tile'])
  expect(await pressOn(page.getByTestId('tile').element(), ' ')).toEqual(['tile'])
  expect(await pressOn(find('Share'), '{Enter}')).toEqual(['share'])
  expect(await pressOn(find('★'), ' ')).toEqual(['corner'])
  expect(await pressOn(find('Order'), '{Enter}')).toEqual(['order'])
  // In a text field Space and Enter belong to the typing. They must not press the tile, and the
  // value checked next shows that the space wasn't swallowed either.
  expect(await pressOn(page.getByRole('textbox').element(), 'a b{Enter}')).toEqual([])
  await expect.element(page.getByRole('textbox')).toHaveValue('a b')

  await page.getByRole('button', { name: '★' }).click()
  await page.getByText('Order').click()
  await page.getByText('Soup').click()
  // The clicks on the corner and the button leave one name each, and only the one on the title
  // reaches the tile.
  expect(pressed).toEqual(['corner', 'order', 'tile'])
})

test('a tile that leads to a page is a link all over, except for its controls', async () => {
  const onOpen = vi.fn()
  const onShare = vi.fn()
  await renderInApp(
    <Tile
      title="Yoga at noon"
      to="/events/1"
      onOpen={onOpen}
      cornerContent="★"
      onCornerClick={onShare}
      actions={[
        { name: 'Share', onClick: onShare },
        { name: 'Facility', to: '/facilities/2' },
      ]}
    />,
  )
  const tile = page.getByTestId('tile')
  const { width, height } = tile.element().getBoundingClientRect()
  const link = page.getByRole('link', { name: 'Yoga at noon' })
  await expect.element(link).toHaveAttribute('href', '/events/1')

  // Stops the browser from opening another tab at the next click. It cancels only the default
  // action, so the click still reaches the handlers of the tile, and it removes itself after one
  // event.
  window.addEventListener('click', event => event.preventDefault(), { capture: true, once: true })
  // Aims two pixels above the lower edge, so the tile must answer beyond the words of its title.
  await tile.click({ position: { x: width / 2, y: height - 2 }, modifiers: ['ControlOrMeta'] })
  expect(history.location.pathname).toBe('/home')
  await page.getByRole('button', { name: 'Share' }).click()
  await page.getByRole('button', { name: '★' }).click()
  expect(onShare).toHaveBeenCalledTimes(2)
  // The one call stems from the click with the modifier key, which left the path at "/home".
  // Sharing by button or corner adds none.
  expect(onOpen).toHaveBeenCalledTimes(1)

  await tile.click({ position: { x: width / 2, y: height - 2 } })
  expect(history.location.pathname).toBe('/events/1')
  await page.getByRole('link', { name: 'Facility' }).click()
  expect(history.location.pathname).toBe('/facilities/2')
  // The second call comes from the plain click. The link to the facility changes the path without
  // counting as opening the tile.
  expect(onOpen).toHaveBeenCalledTimes(2)
})

test('with the focus on a tile, Enter opens its page, and with Ctrl another tab', async () => {
  // The replaced function opens no real tab and records the address it is given.
  const openTab = vi.spyOn(window, 'open').mockReturnValue(null)
  await renderInApp(<Tile title="Yoga at noon" to="/events/1" />)
  page.getByTestId('tile').element().focus()
  await userEvent.keyboard('{Control>}{Enter}{/Control}')
  expect(openTab.mock.calls[0]?.[0]).toBe('/events/1')
  expect(history.location.pathname).toBe('/home')
  await userEvent.keyboard('{Enter}')
  expect(history.location.pathname).toBe('/events/1')
})

// A corner without onCornerClick passes its click on to the tile, so one call is expected, unless
// preventBubblingForCorner holds it back.
test.each([
  ['a click on the tile', false, 1],
  ['kept apart on request', true, 0],
])('a click on a corner without an answer of its own is %s', async (_, isApart, calls) => {
  const onClick = vi.fn()
  await renderInApp(
    <Tile title="Soup" cornerContent="★" preventBubblingForCorner={isApart} onClick={onClick} />,
  )
  await page.getByText('★').click()
  expect(onClick).toHaveBeenCalledTimes(calls)
})

test('marks, price and loader show where they count', async () => {
  // Given to a chip and a tag alike, yet only the tag shows it: the chip appears with its name,
  // hence "New" beside "4 of 5" in the expected texts.
  const element = <b>4 of 5</b>
  const { rerender } = await renderInApp(
    <Tile
      title="Soup"
      chips={[{ name: 'New', element }]}
      tags={[{ name: 'Rating', element }]}
      childText="€ 4"
      actions={actions(1)}
      isLoading
    />,
  )
  await expect.element(page.getByTestId('tile-loader')).toBeVisible()
  expect(
    page
      .getByTestId('tag')
      .elements()
      .map(tag => tag.textContent),
  ).toEqual(['New', '4 of 5'])
  // The price belongs to the part that holds the children, and this tile has none.
  expect(page.getByText('€ 4').elements()).toHaveLength(0)
  // The loader takes the place of the actions, so without actions there is nothing for it to
  // replace.
  await rerender(<Tile title="Soup" isLoading />)
  expect(page.getByTestId('tile-loader').elements()).toHaveLength(0)
})

test('a skeleton is as high as the tile that replaces it', async () => {
  const picture = <img alt="" src="data:image/gif;base64,R0lGODlhAQABAAAAACw=" />
  await renderInApp(
    <div>
      <TileSkeleton withoutActions />
      <Tile title="Soup" description="Until 14:00" image={picture} />
    </div>,
  )
  const heightOf = (id: string) => page.getByTestId(id).element().getBoundingClientRect().height
  expect(heightOf('tile-skeleton')).toBe(heightOf('tile'))
})

test.each([
  ['one labelled button stands beside the text', ['Select'], true],
  ['two leave it the whole line', ['Select', 'Navigate'], false],
])('on a phone %s', async (_, buttonNames, isBeside) => {
  await page.viewport(390, 844)
  const buttons = buttonNames.map(name => ({ name, size: Size.SMALL, suffix: ThumbsUpIcon }))
  await renderInApp(
    <div style={{ padding: 32 }}>
      <Tile title="North aisle" actionsWithLabel actions={buttons} />
    </div>,
  )
  const title = page.getByRole('heading').element().getBoundingClientRect()
  const tops = page
    .getByRole('button')
    .elements()
    .map(button => button.getBoundingClientRect().top)
  // One distinct top means that all buttons stand on the same line.
  expect(new Set(tops).size).toBe(1)
  // A button that starts above the lower edge of the title stands beside the text; one that starts
  // further down has a line of its own.
  expect(tops[0]! < title.bottom).toBe(isBeside)
})

test('in wide buttons the icon stands beside the name, not at the edge', async () => {
  await page.viewport(320, 700)
  const actions = ['Select', 'Navigate'].map(name => ({ name, suffix: ThumbsUpIcon }))
  await renderInApp(<Tile title="North aisle" actionsWithLabel actions={actions} />)
  for (const button of page.getByRole('button').elements()) {
    const icon = button.querySelector('svg')!.getBoundingClientRect()
    const name = button.querySelector('.buttonContent > span')!.getBoundingClientRect()
    // The gap between name and icon must be smaller than the space from the icon to the button's
    // right edge. With a name ending at 100, an icon from 104 to 120 and an edge at 160, that is 4
    // against 40. An icon pushed to the edge would reverse this.
    expect(icon.left - name.right).toBeLessThan(button.getBoundingClientRect().right - icon.right)
  }
})
