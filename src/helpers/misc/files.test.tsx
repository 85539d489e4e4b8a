/*
 * Follows a file from recognising its type to handing it to the bridge, as a share, a download or
 * a print. Spies on the bridge and on browser functions catch what would otherwise open a dialog
 * or save a file.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { bridge } from '@/native'
import { download, isImageFile, saveHtmlAsPdf, shareBase64File } from './files'

afterEach(() => vi.restoreAllMocks())

// The extension may stand anywhere in the name, so "notes.png.txt" counts, but its case matters,
// so "PHOTO.PNG" without a type doesn't.
test.each([
  ['photo.jpg', '', true],
  ['photo', 'image/gif', true],
  ['notes.png.txt', 'text/plain', true],
  ['PHOTO.PNG', '', false],
])('"%s" of type "%s" is a picture: %s', (name, type, expected) =>
  expect(isImageFile({ name, type })).toBe(expected),
)

test.each([
  ['data:;base64, JVBERi0x ', 'JVBERi0x', 'application/pdf'],
  ['PCFET0NUWVBFIGh0bWw+', 'PCFET0NUWVBFIGh0bWw+', 'text/html'],
  ['AAAA', 'AAAA', 'application/octet-stream'],
])('the first bytes of %s tell its type', (content, base64Data, contentType) => {
  const shareFile = vi.spyOn(bridge, 'shareFile').mockResolvedValue()
  // Needs no await, as `shareBase64File` calls the bridge before it returns its promise.
  void shareBase64File(content, 'file')
  expect(shareFile).toHaveBeenCalledWith({ filename: 'file', base64Data, contentType })
})

test('a download is a UTF-8 file that says so', async () => {
  const saved = vi.spyOn(URL, 'createObjectURL')
  const clicked = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => undefined)
  await download('č;1', 'export.csv', 'text/csv;charset=utf-8;')
  const file = saved.mock.calls[0]![0] as Blob
  // EF BB BF is the byte order mark, C4 8D is "č", and 3B 31 is ";1".
  expect([...new Uint8Array(await file.arrayBuffer())]).toEqual([0xef, 0xbb, 0xbf, 0xc4, 0x8d, 0x3b, 0x31])
  expect(clicked.mock.contexts[0]).toMatchObject({ download: 'export.csv' })
  await expect.poll(() => document.querySelector('a[download]')).toBeNull()
})

test('a document is printed without anything that runs', async () => {
  const printed = new Promise<HTMLIFrameElement>(resolve => {
    const prepare = ({ target }: Event) => {
      const frame = target as HTMLIFrameElement
      frame.contentWindow!.print = () => resolve(frame)
    }
    // Load events don't bubble, so the document can only catch the frame's while capturing. That
    // also replaces `print` before listeners on the frame itself run.
    document.addEventListener('load', prepare, { capture: true, once: true })
  })
  await saveHtmlAsPdf('<p>Terms</p><script>alert(1)</script><img alt="" onerror="alert(1)">')
  const frame = await printed
  expect(frame.contentDocument!.body.innerHTML).toBe('<p>Terms</p><img alt="">')
  expect(frame.sandbox.contains('allow-scripts')).toBe(false)
  // The replaced `print` fires no such event, and the frame stays in the page until it comes.
  frame.contentWindow!.dispatchEvent(new Event('afterprint'))
  expect(frame.isConnected).toBe(false)
})
