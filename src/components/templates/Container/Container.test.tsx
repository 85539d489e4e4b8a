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
    expect(screen.getByTestId(parent).element().lastElementChild).toBe(bar)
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

test('turning a tablet keeps what was typed', async () => {
  const screen = await render(
    <Container.WithAdditionalSections notificationContent="news" sideBottomSection="more">
      <Column.Main>
        <p>Tell us</p>
        <input aria-label="comment" />
      </Column.Main>
      {side}
      <ActionsBar>actions</ActionsBar>
    </Container.WithAdditionalSections>,
  )
  await screen.getByLabelText('comment').fill('It leaks')
  await page.viewport(768, 1024)
  await expect.element(screen.getByTestId('container')).toHaveTextContent(/actions$/)
  await expect.element(screen.getByLabelText('comment')).toHaveValue('It leaks')
})

class Boundary extends Component<{ children: ReactNode }> {
  override state = { message: '' }
  static getDerivedStateFromError = ({ message }: Error) => ({ message })
  override render = () => this.state.message || this.props.children
}

test.each([
  ['Container has to have 2 columns', [main]],
  ['Container has to have 2 columns', [main, side, side]],
  ['div is not allowed as Container children', [main, side, <div key="stray" />]],
])('a screen that breaks the rules fails: %s', async (message, children) => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const screen = await render(
    <Boundary>
      <Container>{...children}</Container>
    </Boundary>,
  )
  await expect.element(screen.getByText(message)).toBeVisible()
})
