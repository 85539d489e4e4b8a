/*
 * Checks in a real browser how `Layout` reacts to the window's width: the padding kept free for
 * the bar, the width of the main column and the place of the top content.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { BottomBarType } from '../BottomBar/BottomBar'
import { Layout, LayoutBehaviorType, MainWidth } from './Layout'

test('a narrow window leaves room for the bar that floats', async () => {
  await page.viewport(700, 800)
  const bar = { type: BottomBarType.CUSTOM_BAR, children: <div style={{ height: 80 }} /> }
  const screen = await renderInApp(<Layout bottomBar={bar}>text</Layout>)
  // `Layout` subtracts 24 from the measured bar space, so 72px means that this bar of 80px was
  // measured as 96.
  await expect.element(screen.getByTestId('layout-columns')).toHaveStyle({ paddingBottom: '72px' })
  await page.viewport(1200, 800)
  await expect.element(screen.getByTestId('layout-columns')).toHaveStyle({ paddingBottom: '0px' })
})

test('a wide main column takes the room of two', async () => {
  await page.viewport(1200, 800)
  const screen = await renderInApp(<Layout mainWidth={MainWidth.WIDE}>text</Layout>)
  await expect.element(screen.getByTestId('layout-main-column')).toHaveStyle({ width: `${44 * 16}px` })
})

test.each([700, 1200])('at %i px a success page shows its top content once', async width => {
  await page.viewport(width, 800)
  const screen = await renderInApp(
    <Layout layoutBehaviorType={LayoutBehaviorType.SuccessPage} topContent="Thank you" bottomBar={undefined}>
      text
    </Layout>,
  )
  // `textContent` joins the two texts without a space. The main column holds both only at 1200px.
  const isInMain = screen.getByTestId('layout-main-column').element().textContent === 'Thank youtext'
  expect(isInMain).toBe(width === 1200)
  // The whole container is compared, so a second copy outside the main column would fail here.
  expect(screen.container.textContent).toBe('Thank youtext')
})
