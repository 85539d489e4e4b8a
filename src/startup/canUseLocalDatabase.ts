import { persistedStore, readInTime } from '@/services/deviceDatabase'

async function opensDatabase() {
  try {
    return await persistedStore('readonly', () => true)
  } catch {
    return false
  }
}

/** False in private windows and locked-down browsers that refuse IndexedDB; a slow database counts as usable. */
export const canUseLocalDatabase = async () => (await readInTime(opensDatabase())) ?? true
