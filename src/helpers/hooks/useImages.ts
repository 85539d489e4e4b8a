import { useEffect, useRef, useState } from 'react'
import { getImagesSrcFromIds } from '../images/images.helper'
import { toImageAddress } from '../images/toImageAddress'

type Addresses = Partial<Record<string, string>>

/** The addresses of images by their id, as they arrive; each is asked for once, and one that fails stays absent. */
export function useImages(ids: string[]): Addresses {
  const [addresses, setAddresses] = useState<Addresses>({})
  const asked = useRef(new Set<string>())
  const key = ids.join(' ')

  useEffect(() => {
    const missing = key.split(' ').filter(id => id && !asked.current.has(id))
    if (missing.length === 0) return
    for (const id of missing) asked.current.add(id)
    getImagesSrcFromIds(missing)
      .then(images => {
        const arrived = images.map(({ id, content }) => [id, toImageAddress(content)])
        setAddresses(known => ({ ...known, ...(Object.fromEntries(arrived) as Addresses) }))
      })
      .catch(() => undefined)
  }, [key])

  return addresses
}
