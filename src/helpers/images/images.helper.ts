/*
 * Loads images by id, from the device's store where possible and otherwise from the gateway, and
 * decodes them for display. Fetched images are handed on for storing under the key that the next
 * call reads. Both sources give undecoded text, and decoding happens last, so cached and fresh
 * images come out alike. The file also turns base64 into File objects.
 */
import { get } from 'idb-keyval'
import { callWithTimeout } from '@/api/callWithTimeout'
import { MimeType } from '@/config/constants'
import { USE_MOCK_DATA } from '@/config/settings'
import { base64ToBytes } from '@/helpers/base64'
import { getImageSrcFromInfo } from '@/helpers/misc/format'
import { coreConfig } from '@/modules/Core/api/coreConfig'
import { mockResponse } from '@/modules/Core/mocks/mockResponse'
import { persistedStore, readInTime } from '@/services/deviceDatabase'
import { persistDataWorkerAct } from '@/store/persistWorker'
import { logError } from '@/telemetry/logError'
import { decodeImageSource } from './decodeImageSource'
import type { ImageRecord } from './getRecordAddress'

interface StoredImage {
  timestamp: number
  src: string
}

export interface ImageSource {
  id: string
  /** SVG markup, a data URL, or base64. */
  content: string
}

/** More ids would make the URL too long. */
const MAX_IDS_PER_REQUEST = 100

/**
 * Reading and storing must agree on this key, or cached images would be requested again.
 */
const getKey = (id: string) => `image_${id}`

async function readStored(id: string): Promise<ImageSource | undefined> {
  try {
    const stored = await readInTime(get<StoredImage>(getKey(id), persistedStore))
    return stored && { id, content: stored.src }
  } catch (error) {
    // An image that can't be read counts as missing, so it is requested from the gateway instead.
    logError('A stored image can’t be read', error)
    return undefined
  }
}

/**
 * A status of 300 or more and a rejected call end in the same error, so callers need to handle
 * only one kind of failure.
 */
async function requestImages(ids: string[]) {
  const { baseUrl, imagesUrl } = coreConfig()
  try {
    const { status, data } = await callWithTimeout({
      url: baseUrl + imagesUrl,
      method: 'get',
      params: { id: ids },
      opts: { useErrorBoundary: false },
    })
    if (status < 300) return data as ImageRecord[]
  } catch (error) {
    logError('The images did not arrive', error)
  }
  throw new Error('Error fetching images')
}

const answerFromMocks = async () => (await mockResponse.getImages.json()) as ImageRecord[]

async function fetchImages(ids: string[]): Promise<ImageSource[]> {
  const records = await (USE_MOCK_DATA ? answerFromMocks() : requestImages(ids))
  return records.map(record => {
    const src = getImageSrcFromInfo(record)
    // Stores the text before decoding, because readers of the cache decode it themselves. The
    // result doesn't wait for the storing.
    persistDataWorkerAct({ info: { key: getKey(record.id), val: { timestamp: Date.now(), src } } })
    return { id: record.id, content: src }
  })
}

function inBatches(ids: string[]) {
  // 250 ids give ceil(2.5) = 3 batches of 100, 100 and 50. No ids give no batch, and thus no
  // request.
  const count = Math.ceil(ids.length / MAX_IDS_PER_REQUEST)
  return Array.from({ length: count }, (_, index) =>
    ids.slice(index * MAX_IDS_PER_REQUEST, (index + 1) * MAX_IDS_PER_REQUEST),
  )
}

const decode = ({ id, content }: ImageSource): ImageSource => ({ id, content: decodeImageSource(content) })

const readAllStored = async (ids: string[]) =>
  (await Promise.all(ids.map(readStored))).filter(image => image !== undefined)

/** The images from the device's cache, then those from the gateway: in another order than the ids. */
export async function getImagesSrcFromIds(ids: string[]) {
  const stored = await readAllStored(ids)
  const missing = ids.filter(id => !stored.some(image => image.id === id))
  // The batches run at the same time, and one that fails rejects the whole call. An id that the
  // gateway doesn't know is simply absent from the result.
  const fetched = (await Promise.all(inBatches(missing).map(fetchImages))).flat()
  return [...stored, ...fetched].map(decode)
}

/** The same, but a failed request still gives the cached images. */
export const getAvailableImages = (ids: string[]) =>
  getImagesSrcFromIds(ids).catch(async () => (await readAllStored(ids)).map(decode))

/** The image's content, or an empty text if there is no such image. */
export async function getImageSrcFromId(id: string) {
  // A failed request rejects here, so an empty text doesn't stand for a gateway that gave no
  // answer.
  const [image] = await getImagesSrcFromIds([id])
  return image?.content ?? ''
}

function getContentType(fileName: string) {
  // Without a dot, lastIndexOf gives -1 and the whole name is taken as the extension. Case
  // matters: "scan.PDF" gives "application/octet-stream".
  const extension = fileName.slice(fileName.lastIndexOf('.') + 1)
  // Asking for own properties keeps an extension such as "constructor" from matching something
  // inherited.
  return Object.hasOwn(MimeType, extension)
    ? MimeType[extension as keyof typeof MimeType]
    : 'application/octet-stream'
}

/**
 * Expects bare base64 without the prefix of a data URL, since `data` gets a new one that matches
 * the file name.
 */
export async function createFileFromBase64(base64: string, fileName: string) {
  const type = getContentType(fileName)
  return {
    file: new File([base64ToBytes(base64)], fileName, { type }),
    data: `data:${type};base64,${base64}`,
  }
}
