import { bridge } from '@/native'
import { toItems } from '../helpers/toItems'
import { readKeptList } from '../offline/keptLists'
import { callServer, type Send } from '../offline/server'
import { preferServer } from './preferServer'

export interface ListRequest<Item> {
  path: string
  /** Requests only a part of the list, which is then never stored. */
  part?: { name: keyof Item & string; value: string }
  /** Whether to store the list for offline work. */
  isKept?: boolean
}

/** A list from the server or, if the server can't be reached, the same part of the stored list. */
export async function readList<Item extends { id: string }>(
  { path, part, isKept = false }: ListRequest<Item>,
  send: Send,
  showMeanwhile: (kept: Item[]) => void | Promise<void>,
) {
  const selectPart = (items: Item[]) => (part ? items.filter(item => item[part.name] === part.value) : items)
  const call = { url: path, method: 'GET' }

  if (!bridge.network.isConnected()) {
    // Reading in the offline mode also extends the lifetime of the stored list.
    return selectPart(toItems<Item>(await callServer(send, { ...call, opts: { offlineMode: true } })))
  }
  const params = part && { [part.name]: part.value }
  const response = callServer(send, { ...call, params, opts: { offlineMode: isKept } })
  const readDevice = async () => {
    const kept = await readKeptList<Item>(path)
    return kept && selectPart(kept)
  }
  return preferServer(response.then(toItems<Item>), readDevice, showMeanwhile)
}
