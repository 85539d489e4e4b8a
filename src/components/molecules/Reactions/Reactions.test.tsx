/*
 * Exercises the reaction picker and the summary in a browser, with real focus and key presses.
 * `News` plays the parent that stores the choice, so a pressed option travels through
 * `handleReactionClick` into its state and back to the button as `userReaction`.
 */
import { useState } from 'react'
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { ThumbsUpIcon } from '@/assets/icons/legacy/ThumbsUpIcon'
import { Button } from '@/components/atoms/Button/Button'
import { useLabel } from '@/helpers/hooks/useLabel'
import { reactionsWithLabels, type ReactionType } from '@/helpers/reactions.helpers'
import { Reactions } from './Reactions'
import { ReactionsSummary } from './ReactionsSummary'

/**
 * LOVE has a fixed count, so the button can be checked for exactly 3 once it is chosen.
 */
const counts = [{ type: 'LOVE' as const, count: 3 }]

function News() {
  const label = useLabel()
  const [reaction, setReaction] = useState<ReactionType>()
  return (
    <Reactions.Detail
      reactions={reactionsWithLabels(label, counts)}
      userReaction={reaction}
      handleReactionClick={setReaction}
      mainButtonValues={{ icon: ThumbsUpIcon, label: 'Like it' }}
    />
  )
}

test('by keyboard alone a reaction is chosen, named and counted, and the menu closed', async () => {
  await render(<News />)
  const button = page.getByTestId('reactions-detail-reaction')
  await expect.element(button).toHaveTextContent('Like it')
  await expect.element(button).toHaveAccessibleName('No reaction. React')
  // The options are rendered even now, but a query by role skips hidden elements.
  await expect.element(page.getByRole('button', { name: 'Love' })).not.toBeInTheDocument()

  await userEvent.keyboard('{Tab}{Enter}')
  await expect.element(page.getByRole('button', { name: 'Congratulate' })).toBeVisible()
  // From the opening button, the second Tab stop has to be LOVE, so this depends on the order that
  // `reactionsWithLabels` gives.
  await userEvent.keyboard('{Tab}{Tab}{Enter}')
  // The number is the count passed in. The choice itself adds nothing to it.
  await expect.element(button).toHaveTextContent('3')
  await expect.element(button).toHaveAccessibleName('LOVE reaction. Change reaction')
  await expect.element(button).toHaveAttribute('aria-expanded', 'false')
  // The chosen option is hidden with the menu, so `Reactions` moves the focus back. The next Enter
  // relies on that.
  await expect.element(button).toHaveFocus()

  await userEvent.keyboard('{Enter}')
  await expect.element(button).toHaveAttribute('aria-expanded', 'true')
  await userEvent.keyboard('{Escape}')
  await expect.element(button).toHaveAttribute('aria-expanded', 'false')
})

test('a press on another button closes the menu', async () => {
  await render(
    <>
      <News />
      <Button>Share</Button>
    </>,
  )
  const button = page.getByTestId('reactions-detail-reaction')
  await userEvent.keyboard('{Tab}{Enter}')
  await expect.element(button).toHaveAttribute('aria-expanded', 'true')
  // The menu was opened by a key press, and this press outside it has to reach the listener on the
  // document.
  await page.getByRole('button', { name: 'Share' }).click()
  await expect.element(button).toHaveAttribute('aria-expanded', 'false')
})

test('the summary names each count, and shows nothing without reactions', async () => {
  const { rerender } = await render(<ReactionsSummary reactions={counts} total={3} />)
  await expect.element(page.getByRole('img', { name: 'Reaction Love 3 times' })).toBeVisible()
  // The total of 0 is what hides the summary, not the empty list.
  await rerender(<ReactionsSummary reactions={[]} total={0} />)
  await expect.element(page.getByTestId('reactions-summary')).not.toBeInTheDocument()
})
