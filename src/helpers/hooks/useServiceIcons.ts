import { useEffect, useMemo, useState } from 'react'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { getImagesSrcFromIds, type ImageSource } from '../images/images.helper'

/** What one list of the services has fetched is there at once for the next. */
const fetched = new Map<string, ImageSource[]>()
const requests = new Map<string, Promise<void>>()

function load(key: string) {
  const running = requests.get(key)
  if (running) return running
  const request = getImagesSrcFromIds(key.split(' '))
    .then(images => void fetched.set(key, images))
    .catch(() => {})
    .finally(() => requests.delete(key))
  requests.set(key, request)
  return request
}

/** The icons that a site gives its services, by the name of the menu entry, fetched in one request. */
export function useServiceIcons(services: AvailableService[]) {
  const key = services.flatMap(({ navigation }) => navigation?.imageId || []).join(' ')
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
    const icons = services.map(({ navigation }) => [
      navigation?.name,
      contentById.get(navigation?.imageId ?? ''),
    ])
    return Object.fromEntries(icons.filter(([, content]) => content)) as Record<string, string>
  }, [services, images])

  return { customIcons, isLoading: key !== '' && !images && settledKey !== key }
}
