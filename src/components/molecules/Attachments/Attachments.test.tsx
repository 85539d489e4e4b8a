/*
 * Runs the attachment list in a browser and checks what a user sees after choosing, removing or
 * opening files. `Form` stands in for the parent that owns the list, and `choose` feeds the hidden
 * file input, so each chosen file takes the real path through the size check, the reading and the
 * renaming. Reading is asynchronous, so the tests poll the shown names and messages. Globals and
 * spies replaced by one test are put back after it.
 */
import { useState, type ComponentProps } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { bridge } from '@/native'
import { toast } from '@/telemetry/toast'
import { Attachments } from './Attachments'
import type { FileAttachment } from './types'

/** Selects a file as the system's file picker would. */
async function choose(file: File) {
  // The input is only rendered while the list is neither full nor read-only, so a test can't
  // choose a file beyond the maximum.
  const input = (await page.getByTestId('file-input').findElement()) as HTMLInputElement
  // An input accepts only a `FileList`, which has no constructor; a `DataTransfer` is the way to
  // build one.
  const files = new DataTransfer()
  files.items.add(file)
  input.files = files.files
  // Setting `files` from a script fires no event. It has to bubble, because React listens at the
  // root of the tree.
  input.dispatchEvent(new Event('change', { bubbles: true }))
}

const names = () =>
  page
    .getByTestId('attachments-page-attachments_file_name')
    .elements()
    .map(name => name.textContent)
const messages = () =>
  page
    .getByTestId('notification')
    .elements()
    .map(({ textContent }) => textContent)
const notLoaded = page.getByText('Something went wrong, data not loaded')

/**
 * The content is all zero bytes, so two files of the same size and type have equal content.
 */
const makeFile = (name: string, size: number, type = 'application/pdf') =>
  new File([new Uint8Array(size)], name, { type })
/**
 * The size is only stated and doesn't follow from `data`, so the limits can be tested without
 * large content.
 */
const hold = (name: string, size: number): FileAttachment => ({
  file: { name, size, type: 'application/pdf' },
  data: 'data:application/pdf;base64,AA==',
})

/** Keeps the attachments in its state, as a form does. */
function Form({ attachments, ...props }: ComponentProps<typeof Attachments>) {
  // The given list is only the starting value; later changes arrive through `attach`, which is
  // `setHeld`.
  const [held, setHeld] = useState(attachments)
  return <Attachments maxFilesNum={3} {...props} attachments={held} attach={setHeld} />
}

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

// The limits are 1000 bytes per file and 800 in total. With nothing attached the total isn't
// checked, so 1000 passes. Beside 500 bytes, 300 more make exactly 800 and pass, while 301 make
// 801 and are refused.
test.each([
  ['a file as large as allowed', 1000, [], 'new.pdf', undefined],
  ['a file too large', 1001, [], undefined, 'File size cannot exceed 1 kB'],
  ['a first file over the total, which only others count towards', 900, [], 'new.pdf', undefined],
  ['a file that fits the total', 300, [hold('old.pdf', 500)], 'new.pdf', undefined],
  ['a file over the total', 301, [hold('old.pdf', 500)], undefined, 'Total file size cannot exceed 800 B'],
])('%s', async (_what, size, held, added, error) => {
  await render(<Form attachments={held} maxFileSize={1000} maxTotalFileSize={800} />)
  await choose(makeFile('new.pdf', size))
  const expected = [...held.map(({ file }) => file.name), added].filter(Boolean)
  // The message comes first: for a refused file the names are right from the start, so only the
  // message shows that the check has ended.
  await expect.poll(messages).toEqual([error].filter(Boolean))
  await expect.poll(names).toEqual(expected)
})

test('two photos of one name are both kept, the same one again is not', async () => {
  await render(<Form attachments={[hold('image.jpg', 10)]} maxFilesNum={4} />)
  await choose(makeFile('image.jpg', 20))
  await expect.poll(names).toEqual(['image.jpg', 'image (2).jpg'])
  // A one-byte file gets the same data URL as the one from `hold`. Name and content both match, so
  // nothing is added.
  await choose(makeFile('image.jpg', 1))
  // This third name shows that the file before it was left out: otherwise the list would have four
  // entries.
  await choose(makeFile('image.jpg', 30))
  await expect.poll(names).toEqual(['image.jpg', 'image (2).jpg', 'image (3).jpg'])
})

// One held file and one new one reach the maximum of 2, which swaps the add button for the
// message. Deleting one brings the button back.
test('a full list offers no more, and says so', async () => {
  await render(<Form attachments={[hold('plan.pdf', 10)]} maxFilesNum={2} />)
  await choose(makeFile('list.pdf', 20))
  await expect.element(page.getByText('You can attach a maximum of 2 files.')).toBeVisible()
  expect(names()).toEqual(['plan.pdf', 'list.pdf'])
  await expect.element(page.getByTestId('add-attachment-button')).not.toBeInTheDocument()

  await page.getByRole('button', { name: 'Delete plan.pdf' }).click()
  await expect.element(page.getByTestId('add-attachment-button')).toBeVisible()
  expect(names()).toEqual(['list.pdf'])
})

test('a file that can’t be read is refused, and the message can be closed', async () => {
  // Fails as soon as reading starts. `readAsDataUrl` has attached its listeners by then, and as
  // `error` is still null it rejects with an error made from the file's name.
  class BrokenReader extends FileReader {
    override readAsDataURL() {
      this.dispatchEvent(new ProgressEvent('error'))
    }
  }
  vi.stubGlobal('FileReader', BrokenReader)
  await render(<Form attachments={[]} />)
  await choose(makeFile('gone.pdf', 10))
  await expect.element(notLoaded).toBeVisible()
  expect(names()).toEqual([])
  await page.getByTestId('notification-dismiss-btn').click()
  await expect.element(notLoaded).not.toBeInTheDocument()
})

test('a file removed while another is read stays removed', async () => {
  // Holds back the real reading, so that the test decides when it ends.
  let finish: (() => void) | undefined
  class SlowReader extends FileReader {
    override readAsDataURL(file: File) {
      finish = () => super.readAsDataURL(file)
    }
  }
  vi.stubGlobal('FileReader', SlowReader)
  await render(<Form attachments={[hold('old.pdf', 10)]} />)
  await choose(makeFile('new.pdf', 10))
  await page.getByRole('button', { name: 'Delete old.pdf' }).click()
  // The reading began while old.pdf was still attached. Appending to the list of that moment would
  // bring it back.
  finish?.()
  await expect.poll(names).toEqual(['new.pdf'])
})

test('a stored file whose content does not arrive ends its loader and says so', async () => {
  const stored = { ...hold('photo.png', 10), id: 'A1', data: '' }
  await render(<Form attachments={[stored]} getImage={() => Promise.reject(new Error('offline'))} />)
  // Without `exact`, the name would also match the tile's button "Delete photo.png".
  await page.getByRole('button', { name: 'photo.png', exact: true }).click()
  await expect.element(notLoaded).toBeVisible()
  await expect.element(page.getByRole('button', { name: 'photo.png', exact: true })).toBeVisible()
})

test('Android asks where the file comes from, and tells when the camera is forbidden', async () => {
  vi.spyOn(bridge, 'platform').mockReturnValue('android')
  vi.spyOn(bridge.camera, 'requestPermission').mockResolvedValue('denied')
  const showError = vi.spyOn(toast, 'error').mockReturnValue('')
  // Keeps the system's file dialog from opening, and counts how often `FileUploader` asks for it.
  const openPicker = vi.spyOn(HTMLInputElement.prototype, 'click').mockReturnValue()

  await render(<Form attachments={[]} />)
  await page.getByTestId('add-attachment-button').click()
  await page.getByRole('button', { name: 'Take a picture' }).click()
  // The permission is awaited before the toast, so the call has to be polled for.
  await expect.poll(() => showError).toHaveBeenCalledOnce()
  expect(openPicker).not.toHaveBeenCalled()
  // A refused camera leaves the choice open, and the device's files need no permission.
  await page.getByRole('button', { name: 'Add a file from your device' }).click()
  expect(openPicker).toHaveBeenCalledOnce()
})
