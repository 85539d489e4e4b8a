/*
 * Renders texts from `HtmlContent` and `MarkdownContent` in a browser and inspects the resulting
 * page. The tests cover three concerns: scripts in a text don't run, links lead to the right
 * place, and formatting such as tables and list numbers survives. `Path` prints the router's path,
 * which shows whether a link has navigated inside the app.
 */
import { MemoryRouter, useLocation } from 'react-router'
import { afterEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { HtmlContent } from '@/components/molecules/HtmlContent/HtmlContent'
import { bridge } from '@/native'
import { MarkdownContent } from './MarkdownContent'

const attack = vi.fn()
// Inline handlers and `javascript:` addresses look names up on `window`, so the mock has to be
// global for a call to be noticed.
Object.assign(window, { attack })
afterEach(() => vi.restoreAllMocks())

// The last four texts use Markdown syntax. The others are HTML, which Markdown may contain as
// well, so each text goes through both components.
test.each([
  '<script>attack()</script>',
  '<img src="x" onerror="attack()">',
  '<svg onload="attack()"></svg>',
  '<iframe srcdoc="<script>parent.attack()</script>"></iframe>',
  '<a href="javascript:attack()">press</a>',
  '<a href=" java\nscript:attack()">press</a>',
  '<form action="javascript:attack()"><button>press</button></form>',
  '<details open ontoggle="attack()">press</details>',
  '[press](javascript:attack())',
  '[press](<data:text/html,<script>attack()</script>>)',
  '![x](x"onerror="attack())',
  '```"><img src=x onerror=attack()>\ncode\n```',
])('%s does nothing, as HTML or as Markdown', async hostile => {
  await render(
    <MemoryRouter>
      <HtmlContent>{hostile}</HtmlContent>
      <MarkdownContent>{hostile}</MarkdownContent>
    </MemoryRouter>,
  )
  // Some texts would act only when pressed, so whatever shows that word is clicked.
  for (const target of page.getByText('press').elements()) (target as HTMLElement).click()
  // Events such as `error` and `toggle` fire after rendering, so a check without this wait could
  // come too early.
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(attack).not.toHaveBeenCalled()
  // Looks for remains in the page too, since a handler may be present without having run. The `i`
  // ignores case in the addresses.
  expect(
    document.querySelector('[href*="script:" i], [onerror], [onload], iframe, form, script[src=""]'),
  ).toBeNull()
})

function Path() {
  // An `output` element has the role "status", by which the tests find it.
  return <output>{useLocation().pathname}</output>
}

test('links of a Markdown text stay in the app or leave it, whatever they look like', async () => {
  const open = vi.spyOn(bridge, 'openInBrowser').mockResolvedValue()
  await render(
    <MemoryRouter initialEntries={['/start']}>
      <Path />
      <MarkdownContent>
        {'[inside](/content/1), www.example.com and [disguised](//example.com/x)'}
      </MarkdownContent>
    </MemoryRouter>,
  )
  await page.getByRole('link', { name: 'www.example.com' }).click()
  expect(open).toHaveBeenLastCalledWith('http://www.example.com', expect.anything())
  await page.getByRole('link', { name: 'disguised' }).click()
  // "//example.com/x" starts with a slash like a path of the app, but names another host. It has
  // to leave the app, with "https:" put before it.
  expect(open).toHaveBeenLastCalledWith('https://example.com/x', expect.anything())
  await expect.element(page.getByRole('status')).toHaveTextContent('/start')
  await page.getByRole('link', { name: 'inside' }).click()
  await expect.element(page.getByRole('status')).toHaveTextContent('/content/1')
})

test('tables, task lists, struck text and single line breaks are kept', async () => {
  await render(
    <MarkdownContent data-testid="text">
      {'| Day | Price |\n|---|--:|\n| Monday | 3.50 |\n\n- [x] done\n- [ ] open\n\n~~old~~ one\ntwo'}
    </MarkdownContent>,
  )
  // The `--:` below "Price" aligns the column to the right, which arrives as a style on the cell.
  await expect.element(page.getByRole('cell', { name: '3.50' })).toHaveStyle({ textAlign: 'right' })
  expect(
    page
      .getByRole('listitem')
      .elements()
      .map(item => item.textContent),
  ).toEqual(['☑ done', '☐ open'])
  // The comparison of the whole markup also shows that the elements carry no empty attributes.
  expect(page.getByTestId('text').element().querySelector('p')?.innerHTML).toBe('<del>old</del> one<br>two')
})

test('a numbered list that a text interrupts goes on with its number', async () => {
  await render(<MarkdownContent>{'1. one\n2. two\n\nthen\n\n3. three'}</MarkdownContent>)
  // `start` is 1 for a list without that attribute, so the first list gives 1 and the interrupted
  // one 3.
  const starts = [...document.querySelectorAll('ol')].map(({ start }) => start)
  expect(starts).toEqual([1, 3])
})

test('links of an HTML text open beside the app and get no handle on it', async () => {
  await render(<HtmlContent>{'<a href="https://example.com" target="_top">More</a>'}</HtmlContent>)
  const link = page.getByRole('link', { name: 'More' })
  await expect.element(link).toHaveAttribute('target', '_blank')
  // `noopener` keeps the opened page from reaching this window through `window.opener`.
  await expect.element(link).toHaveAttribute('rel', 'noopener noreferrer')
})

test.each([
  ['HTML', HtmlContent],
  ['Markdown', MarkdownContent],
])('a %s text keeps its merged cells and its numbers, and its notes are found in it', async (_, Content) => {
  await render(
    <MemoryRouter initialEntries={['/start']}>
      <Path />
      <Content>
        {'<ol start="4"><li>Fourth<a id="back" href="#note">1</a></li></ol>' +
          '<table><tr><td rowspan="2">Monday</td><td colspan="2">Soup</td></tr></table>' +
          '<p style="margin-top: 200vh">End</p><p id="note">A note <a href="#back">up</a></p>'}
      </Content>
    </MemoryRouter>,
  )
  expect(document.querySelector('ol')?.start).toBe(4)
  expect([...document.querySelectorAll('td')].map(cell => [cell.rowSpan, cell.colSpan])).toEqual([
    [2, 1],
    [1, 2],
  ])
  await page.getByRole('link', { name: '1' }).click()
  // Following a note moves the focus to it, so keyboard users continue from there. The link back
  // does the same in the other direction.
  await expect.element(page.getByText('A note')).toHaveFocus()
  await page.getByRole('link', { name: 'up' }).click()
  await expect.element(page.getByRole('link', { name: '1' })).toHaveFocus()
  await expect.element(page.getByRole('status')).toHaveTextContent('/start')
  // The id isn't in the page under its plain name, so a text can't occupy an id that the app uses.
  // The links above find their targets nevertheless.
  expect(document.getElementById('note')).toBeNull()
})
