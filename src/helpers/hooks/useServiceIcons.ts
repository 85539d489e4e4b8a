/*
 * Joins the image ids of the menu entries into one key and requests them all together. Results and
 * running requests are kept at module level under that key, so components with the same ids share
 * them. When a request settles, the effect puts its key into state, which renders the hook again
 * to read the images from the shared map.
 */
import { useEffect, useMemo, useState } from 'react'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { getImagesSrcFromIds, type ImageSource } from '../images/images.helper'
import { getServicesWithNav } from '../serviceNavigation'

/** Icons that have loaded, by the requested ids, for the next time that they are needed. */
const fetched = new Map<string, ImageSource[]>()
const requests = new Map<string, Promise<void>>()

function load(key: string) {
  const running = requests.get(key)
  if (running) return running
  // The promise resolves even after a failure. Nothing is stored then, so a later mount with the
  // same key asks again.
  const request = getImagesSrcFromIds(key.split(' '))
    .then(images => void fetched.set(key, images))
    .catch(() => {})
    .finally(() => requests.delete(key))
  requests.set(key, request)
  return request
}

/** The site's own icons for its menu entries, by the entries' names, fetched in one request. */
export function useServiceIcons(services: AvailableService[]) {
  const entries = useMemo(() => getServicesWithNav(services).map(({ navigation }) => navigation), [services])
  const key = entries.flatMap(({ imageId }) => imageId || []).join(' ')
  // Set after success and failure alike, so a failed request ends the loading state too.
  const [settledKey, setSettledKey] = useState('')
  const images = fetched.get(key)

  useEffect(() => {
    if (!key || fetched.has(key)) return undefined
    let isCurrent = true
    void load(key).then(() => isCurrent && setSettledKey(key))
    return () => {
      isCurrent = false
    }
  }, [key])

  const customIcons = useMemo(() => {
    const contentById = new Map(images?.map(({ id, content }) => [id, content]))
    // Entries without content must be dropped before the map is built, since a later entry of the
    // same name would replace a found icon with undefined.
    const icons = entries.map(({ name, imageId }) => [name, contentById.get(imageId ?? '')] as const)
    return new Map(icons.filter(([, content]) => content))
  }, [entries, images])

  return { customIcons, isLoading: key !== '' && !images && settledKey !== key }
}
