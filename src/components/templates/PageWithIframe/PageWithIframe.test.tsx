/*
 * Checks in a real browser that the frame follows the height its page reports, and that unsuitable
 * addresses show a message instead of a frame. The sizing test loads a file of its own origin,
 * because only then can it reach into the framed document and run scripts there.
 */
import framedPageScript from 'iframe-resizer/js/iframeResizer.contentWindow.min.js?raw'
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { renderInApp } from '@/components/testing/renderInApp'
import { PageWithIframe } from './PageWithIframe'

const frame = page.getByTestId('iframe-page-iframe-resizer')
const getFrame = () => frame.element() as HTMLIFrameElement

/** Runs a script in the page of the frame. */
function runInFrame(script: string) {
  const { body } = getFrame().contentDocument!
  // Created as an element because a script inserted through `innerHTML` would not run.
  const element = body.ownerDocument.createElement('script')
  element.textContent = script
  body.append(element)
}

test('the frame grows with its page, and listens to nobody else', async () => {
  let loads = 0
  await renderInApp(
    <PageWithIframe
      title="Survey"
      iFrameUrl={`${window.location.origin}/staticwebapp.config.json`}
      onIFrameLoad={() => {
        loads += 1
      }}
    />,
  )
  await expect.poll(() => loads).toBe(1)
  getFrame().contentDocument!.body.innerHTML = '<div style="height: 1234px"></div>'
  runInFrame(framedPageScript)
  // Leaves room for margins around the 1234 px block: 1200 to 1299 px passes.
  await expect.poll(() => getFrame().style.height).toMatch(/^12\d\dpx$/)
  const { height } = getFrame().style

  // Has the right form but comes from the window itself, not from the frame. The next two do come
  // from the frame, but carry a scroll position and a height of 0.
  window.postMessage('[iFrameSizer]frame:99:100:init', '*')
  runInFrame(`parent.postMessage('[iFrameSizer]frame:77:0:scrollTo', '*')`)
  runInFrame(`parent.postMessage('[iFrameSizer]frame:0:0:close', '*')`)
  runInFrame(`parent.postMessage('the last message', '*')`)
  // Messages arrive in later tasks, so listening after posting is early enough.
  await new Promise<void>(resolve => {
    window.addEventListener('message', ({ data }) => data === 'the last message' && resolve())
  })
  expect(getFrame().style.height).toBe(height)
})

test.each([
  'javascript:parent.hacked()',
  'data:text/html,<p>hello',
  'file:///etc/hosts',
  '//example.com',
  '/home',
])('%s is never framed', async iFrameUrl => {
  await renderInApp(<PageWithIframe title="Survey" iFrameUrl={iFrameUrl} />)
  await expect.element(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  expect(frame.elements()).toEqual([])
})
