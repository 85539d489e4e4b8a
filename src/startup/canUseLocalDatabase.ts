import { persistedStore, readInTime } from '@/services/deviceDatabase'

async function opensDatabase() {
  try {
    return await persistedStore('readonly', () => true)
  } catch {
    return false
  }
}

/** Private windows and locked-down browsers refuse the local database; a slow one is no refusal. */
export const canUseLocalDatabase = async () => (await readInTime(opensDatabase())) ?? true
