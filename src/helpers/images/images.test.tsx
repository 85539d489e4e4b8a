/*
 * Tests loading, caching, decoding and the conversion to files together, with the gateway call as
 * the replaced part. The store is emptied before each test, so a test can put an image there and
 * see whether a request still goes out. answerWith sets the gateway's response and returns a
 * function that lists the ids asked for so far.
 */
import { clear, get, set } from 'idb-keyval'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { callWithTimeout } from '@/api/callWithTimeout'
import { encodeBase64 } from '../base64'
import { useImage } from '../hooks/useImage'
import { convertAttachmentsToFiles } from './convertAttachmentsToFiles'
import { createFileFromBase64, getImageSrcFromId, getImagesSrcFromIds } from './images.helper'

// With `spy`, the module keeps its real code but its functions are wrapped, so each test can set
// their response.
vi.mock('@/api/callWithTimeout', { spy: true })
const asking = vi.mocked(callWithTimeout)

const PNG = 'iVBORw0KGgo='
/**
 * "Ž" is outside Latin-1, so the title would be spoilt if each decoded byte were taken for a
 * character.
 */
const SVG = '<svg viewBox="0 0 4 4"><title>Žirafa</title></svg>'

/** Responds like the gateway, and records the ids of every request. */
function answerWith(data: { id: string; mimeType: string; content: string }[], status = 200) {
  const request = { url: '', method: 'get' }
  asking.mockResolvedValue({ status, data, request })
  return () => asking.mock.calls.map(([{ params }]) => params?.id as string[])
}

beforeEach(() => clear())
// This also forgets the recorded calls, so each test counts its requests from zero.
afterEach(() => vi.resetAllMocks())

test('stored pictures need no request; others are fetched once and kept', async () => {
  await set('image_b', { timestamp: 1, src: `data:image/png;base64, ${PNG}` })
  const getAskedIds = answerWith([{ id: 'c', mimeType: 'image/jpeg', content: '/9j/' }])
  // The stored "b" comes first, although the call asks for "c" before it.
  const expected = [
    { id: 'b', content: `data:image/png;base64, ${PNG}` },
    { id: 'c', content: 'data:image/jpeg;base64, /9j/' },
  ]
  expect(await getImagesSrcFromIds(['c', 'b'])).toEqual(expected)
  // Storing isn't awaited by the loader. Without this wait, the second call could come too early
  // and request "c" again.
  await expect.poll(() => get('image_c')).toMatchObject({ src: expected[1]!.content })
  expect(await getImagesSrcFromIds(['b', 'c'])).toEqual(expected)
  expect(getAskedIds()).toEqual([['c']])
})

test('without an answer the pictures that the device keeps still show', async () => {
  await set('image_b', { timestamp: 1, src: `data:image/png;base64, ${PNG}` })
  // Only "a" is missing on the device, and its failed request must not cost the picture of "b".
  answerWith([], 500)
  const { result } = await renderHook(() => [useImage('a'), useImage('b')])
  await expect.poll(() => result.current).toEqual([undefined, `data:image/png;base64, ${PNG}`])
})

test('a drawing shows without what could hold up the page', async () => {
  const filter = '<filter id="a"><feGaussianBlur/></filter>'
  // XML defines no "&nbsp;", so the entity has to become the character itself before the drawing
  // can be parsed as SVG.
  const content = encodeBase64(`<svg>${filter}<title>Žirafa &amp;&nbsp;Co</title></svg>`)
  answerWith([{ id: 'e', mimeType: 'image/svg+xml', content }])
  const { result } = await renderHook(() => useImage('e'))
  await expect.poll(() => result.current).toBeTypeOf('string')
  // Cuts off everything up to the first comma of the data URL and parses the rest, to compare the
  // drawing itself and not its encoding.
  const shown = new DOMParser().parseFromString(
    decodeURIComponent(result.current!.replace(/^[^,]*,/, '')),
    'image/svg+xml',
  )
  expect(shown.documentElement.outerHTML).toBe(
    '<svg xmlns="http://www.w3.org/2000/svg"><title>Žirafa &amp;\u00A0Co</title></svg>',
  )
})

test('places that show the same picture share its request, whenever they come', async () => {
  const getAskedIds = answerWith([{ id: 'd', mimeType: 'image/jpeg', content: '/9j/' }])
  // Keeps the response that answerWith has set, because the next statement replaces the
  // implementation.
  const answer = asking.getMockImplementation()!
  let arrive = () => {}
  asking.mockImplementation(async (...request) => {
    // Holds the response back until arrive() is called, so that the second place mounts while the
    // first request is still running.
    await new Promise<void>(resolve => (arrive = resolve))
    return answer(...request)
  })
  const first = await renderHook(() => useImage('d'))
  // `arrive` does nothing until the request has been made, so the test must wait for that.
  await expect.poll(getAskedIds).toHaveLength(1)
  const second = await renderHook(() => useImage('d'))
  arrive()
  for (const { result } of [first, second]) await expect.poll(() => result.current).toContain('/9j/')
  expect(getAskedIds()).toEqual([['d']])
})

test('a long list goes out in requests of a hundred', async () => {
  const getAskedIds = answerWith([])
  await getImagesSrcFromIds(Array.from({ length: 250 }, (_, index) => String(index)))
  expect(getAskedIds().map(ids => ids.length)).toEqual([100, 100, 50])
})

// Each row has the type and content as the gateway sends them, then the expected text. In the
// third, the content is encoded twice: the first decoding gives a data URL, and its payload is the
// result. "%" isn't base64, so that drawing can't be decoded and gives an empty text.
test.each([
  ['a drawing becomes its markup', 'image/svg+xml', encodeBase64(SVG), SVG],
  ['a file of an unknown kind becomes its base64', 'application/octet-stream', PNG, PNG],
  [
    'a file that holds a data address becomes what that holds',
    'application/octet-stream',
    encodeBase64(`data:image/png;base64,${PNG}`),
    PNG,
  ],
  ['a damaged drawing is none', 'image/svg+xml', '%', ''],
  ['a drawing that nobody can check is none', '', 'data:image/S\nVG+xml,%3Csvg%3E', ''],
])('%s', async (_name, mimeType, content, expected) => {
  // With a new id, an image that is stored late by an earlier case can't answer this one.
  const id = crypto.randomUUID()
  answerWith([{ id, mimeType, content }])
  expect(await getImageSrcFromId(id)).toBe(expected)
})

test('a picture that nobody has is an empty text; a failed request is a failure', async () => {
  answerWith([])
  expect(await getImageSrcFromId('unknown')).toBe('')
  // The same id gives an empty text when the gateway answers without it, but an error when the
  // gateway fails.
  answerWith([], 500)
  await expect(getImageSrcFromId('unknown')).rejects.toThrow('Error fetching images')
  asking.mockRejectedValue(new TypeError('Failed to fetch'))
  await expect(getImageSrcFromId('unknown')).rejects.toThrow('Error fetching images')
})

test('a file holds the decoded bytes', async () => {
  const { file, data } = await createFileFromBase64(PNG, 'photo.jpg')
  // The type follows the name and not the content, so PNG data called "photo.jpg" becomes
  // "image/jpg". Twelve base64 characters with one "=" hold 8 bytes.
  expect(file).toMatchObject({ name: 'photo.jpg', type: 'image/jpg', size: 8 })
  expect(data).toBe(`data:image/jpg;base64,${PNG}`)
  expect((await createFileFromBase64(PNG, 'scan.PDF')).file.type).toBe('application/octet-stream')
})

test('attachments become files in their order, from the store or from themselves', async () => {
  await set('image_a', { timestamp: 1, src: `data:image/png;base64, ${PNG}` })
  await set('image_b', { timestamp: 1, src: `data:image/svg+xml;base64, ${encodeBase64(SVG)}` })
  // The id "#" means that the entry brings its own content, while "a" and "b" are read from the
  // store. The last entry has neither id nor name.
  const files = await convertAttachmentsToFiles([
    { id: '#', fileName: 'own.png', content: `data:image/png;base64,${PNG}` },
    { id: '', fileName: 'empty.png', content: '' },
    { id: 'a', fileName: 'stored.png' },
    { id: 'b', fileName: 'drawing.svg' },
    { content: PNG, fileName: null },
  ])
  // The second entry has no content, and undefined keeps its place so that the others don't move
  // up. The last name comes from the detected type, "image/png", with a dot for the slash.
  expect(files?.map(entry => entry?.file.name)).toEqual([
    'own.png',
    undefined,
    'stored.png',
    'drawing.svg',
    'image.png',
  ])
  // The stored text has a space after the comma, which must not get into the new data URL.
  expect(files?.[2]?.data).toBe(`data:image/png;base64,${PNG}`)
  // The store gives this drawing as markup, which is encoded again for the file and must come out
  // unchanged.
  expect(await files?.[3]?.file.text()).toBe(SVG)
})
