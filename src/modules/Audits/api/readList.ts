import { bridge } from '@/native'
import { toItems } from '../helpers/toItems'
import { readKeptList } from '../offline/keptLists'
import { ask, type Send } from '../offline/server'
import { preferServer } from './preferServer'

export interface ListRequest<Item> {
  path: string
  /** Has the server send a part of the list only; a part is never kept for later. */
  part?: { name: keyof Item & string; value: string }
  /** The whole list is kept at every reading. */
  isKept?: boolean
}

/** A list from the server or, where that is out of reach, the same part of what the device has kept. */
export async function readList<Item extends { id: string }>(
  { path, part, isKept = false }: ListRequest<Item>,
  send: Send,
  showMeanwhile: (kept: Item[]) => void | Promise<void>,
) {
  const selectPart = (items: Item[]) => (part ? items.filter(item => item[part.name] === part.value) : items)
  const call = { url: path, method: 'GET' }

  if (!bridge.network.isConnected()) {
    // The reading also has the device keep the list for another while.
    return selectPart(toItems<Item>(await ask(send, { ...call, opts: { offlineMode: true } })))
  }
  const params = part && { [part.name]: part.value }
  const asking = ask(send, { ...call, params, opts: { offlineMode: isKept } })
  const readDevice = async () => {
    const kept = await readKeptList<Item>(path)
    return kept && selectPart(kept)
  }
  return preferServer(asking.then(toItems<Item>), readDevice, showMeanwhile)
}
