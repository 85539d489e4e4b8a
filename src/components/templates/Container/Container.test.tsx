/*
 * Checks in a real browser how `Container` arranges its parts in wide and narrow windows. The
 * first tests look at where the bar, the notification and the extra section end up. The next one
 * turns the window after text was typed, as moving a part between columns must not make React
 * build it anew. The last one passes wrong children and reads the error through `Boundary`.
 */
import { Component, type ReactNode } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { ActionsBar } from '../ActionsBar/ActionsBar'
import { Column } from '../Column/Column'
import { Container } from './Container'

const main = <Column.Main data-testid="main">main</Column.Main>
const side = <Column.Side data-testid="side">side</Column.Side>

beforeEach(() => page.viewport(1200, 800))

// In a narrow window `inMainColumn` makes no difference: the bar ends the container itself.
test.each([
  [1200, false, 'side'],
  [1200, true, 'main'],
  [800, false, 'container'],
  [800, true, 'container'],
])(
  'at %i px the bar of actions (for the main column: %s) ends the %s',
  async (width, inMainColumn, parent) => {
    await page.viewport(width, 800)
    const screen = await render(
      <Container>
        {main}
        {side}
        <ActionsBar inMainColumn={inMainColumn}>actions</ActionsBar>
      </Container>,
    )
    const bar = screen.getByTestId('actions-bar').element()
    expect(screen.getByTestId(parent).element().lastElementChild?.contains(bar)).toBe(true)
  },
)

test.each([
  [800, 'side', 'main'],
  [1200, 'main', 'side'],
])(
  'at %i px the notification opens the page and the extra section ends the other column',
  async (width, first, last) => {
    await page.viewport(width, 800)
    const screen = await render(
      <Container.WithAdditionalSections
        notificationContent={<p>closed today</p>}
        sideBottomSection={<p>see also</p>}
      >
        {main}
        {side}
      </Container.WithAdditionalSections>,
    )
    await expect.element(screen.getByTestId(first)).toHaveTextContent(/^closed today/)
    await expect.element(screen.getByTestId(last)).toHaveTextContent(/see also$/)
  },
)

test('turning a tablet keeps what was typed, also in the parts that change their column', async () => {
  const fields = ['comment', 'news', 'more', 'code']
  const [comment, news, more, code] = fields.map(name => <input key={name} aria-label={name} />)
  const screen = await render(
    <Container.WithAdditionalSections notificationContent={news} sideBottomSection={more}>
      <Column.Main>
        <p>Tell us</p>
        {comment}
      </Column.Main>
      {side}
      <ActionsBar>{code}</ActionsBar>
    </Container.WithAdditionalSections>,
  )
  // The inputs are uncontrolled, so their text lives in the elements and would be gone if one were
  // created again.
  for (const name of fields) await screen.getByLabelText(name).fill(`my ${name}`)
  const order = () =>
    screen
      .getByRole('textbox')
      .elements()
      .map(field => field.getAttribute('aria-label'))
  // Wide: `news` opens the main column, `more` ends the side column, and the bar with `code` comes
  // after it.
  expect(order()).toEqual(['news', 'comment', 'more', 'code'])

  await page.viewport(768, 1024)
  // Narrow: `more` has moved to the end of the main column and `news` to the start of the side
  // column, which comes second in the document.
  await expect.poll(order).toEqual(['comment', 'more', 'news', 'code'])
  for (const name of fields) await expect.element(screen.getByLabelText(name)).toHaveValue(`my ${name}`)
})

class Boundary extends Component<{ children: ReactNode }> {
  override state = { message: '' }
  static getDerivedStateFromError = ({ message }: Error) => ({ message })
  override render = () => this.state.message || this.props.children
}

// The last case has the two columns it needs, so that only the `div` can be the cause.
test.each([
  ['Container has to have 2 columns', [main]],
  ['Container has to have 2 columns', [main, side, side]],
  ['div is not allowed as Container children', [main, side, <div key="stray" />]],
])('a screen that breaks the rules fails: %s', async (message, children) => {
  // React logs errors that a boundary catches, which would clutter the output.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const screen = await render(
    <Boundary>
      <Container>{...children}</Container>
    </Boundary>,
  )
  await expect.element(screen.getByText(message)).toBeVisible()
})
