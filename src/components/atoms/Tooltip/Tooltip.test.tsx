/*
 * Checks in a browser that a tooltip's content appears as plain text, with the same steps for its
 * own bubble and a shared one. The pointer part ends with Escape, so the keyboard part starts with
 * no bubble on the page.
 */
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Tooltip, TOOLTIP_IDS, TooltipWrapper } from './Tooltip'

test.each([
  ['its own', undefined],
  ['a shared', TOOLTIP_IDS.DEFAULT],
])(
  'a tooltip shows text, never markup, in %s bubble, for pointer and keyboard',
  async (_whose, tooltipId) => {
    await render(
      <>
        <TooltipWrapper />
        <Tooltip content="<b>Bring</b> a badge" tooltipId={tooltipId}>
          Entrance
        </Tooltip>
      </>,
    )
    const bubble = page.getByRole('tooltip')
    const anchor = page.getByTestId('tooltip')

    await anchor.hover()
    await expect.element(bubble).toHaveTextContent('<b>Bring</b> a badge')
    await bubble.hover()
    await userEvent.keyboard('{Escape}')
    await expect.element(bubble).not.toBeInTheDocument()

    anchor.element().focus()
    await expect.element(anchor).toHaveAccessibleDescription('<b>Bring</b> a badge')
    // `TooltipWrapper` is mounted in both cases, so a count of one proves that only the bubble
    // with the matching id opened.
    expect(bubble.elements()).toHaveLength(1)
  },
)
