/*
 * Renders a small form and follows the accessible description of its disabled submit button while
 * the gaps are closed one by one. `Report` holds the state, and its condition for `disabled`
 * covers the same fields that are marked as required or invalid.
 */
import { useState } from 'react'
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { renderInApp } from '@/components/testing/renderInApp'
import { SubmitButton } from './SubmitButton'

function Report() {
  const [comment, setComment] = useState('')
  const [stars, setStars] = useState(0)
  // The limit is low enough for 'Much too long', with 13 characters, to break it and for 'Fine' to
  // keep it.
  const isTooLong = comment.length > 10
  // The button searches the surrounding `main` for fields. 'Anything else' is empty but not
  // required, so it must not turn up in the description.
  return (
    <main>
      <RatingStar question="How was it?" required value={stars} onChange={setStars} data-testid="rating" />
      <Textarea
        label="Comment"
        required
        value={comment}
        hasError={isTooLong}
        comment={isTooLong && 'Be brief'}
        onChange={(_event, text) => setComment(text)}
      />
      <Textarea label="Anything else" />
      <SubmitButton disabled={!comment || !stars || isTooLong}>Send</SubmitButton>
    </main>
  )
}

test('a button that waits for its form says what is missing or wrong, and then nothing more', async () => {
  await renderInApp(<Report />)
  const button = page.getByRole('button', { name: 'Send' })
  const comment = page.getByRole('textbox', { name: 'Comment' })
  await expect.element(page.getByRole('group', { name: 'How was it? is required' })).toBeVisible()
  await expect.element(button).toHaveAccessibleDescription('How was it? is required, Comment is required')

  await page.getByTestId('rating-star-2-label').click({ force: true })
  await expect.element(button).toHaveAccessibleDescription('Comment is required')

  // A filled but invalid field is described by its own message, no longer as required.
  await userEvent.fill(comment, 'Much too long')
  await expect.element(button).toHaveAccessibleDescription('Be brief')

  // This closes the last gap: the button is enabled and loses its `aria-describedby`.
  await userEvent.fill(comment, 'Fine')
  await expect.element(button).not.toHaveAccessibleDescription()
})
