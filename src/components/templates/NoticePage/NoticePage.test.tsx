/*
 * Opens the retired module page at two window widths and checks its heading, its picture and its
 * way home.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { history } from '@/helpers/history'
import { RetiredModulePage } from '../RetiredModulePage/RetiredModulePage'

test.each([800, 1200])('at %i px a retired module shows one picture and the way home', async width => {
  await page.viewport(width, 900)
  const screen = await renderInApp(<RetiredModulePage />, { path: '/shop/cart' })
  await expect.element(page.getByRole('heading', { name: 'This module has been retired' })).toBeVisible()
  // The notice has two places for its error illustration, so hidden copies are left out before
  // counting.
  const pictures = [...screen.container.querySelectorAll('main svg')].filter(picture =>
    picture.checkVisibility(),
  )
  expect(pictures).toHaveLength(1)
  await page.getByRole('button', { name: 'Go to home' }).click()
  expect(history.location.pathname).toBe('/')
})
