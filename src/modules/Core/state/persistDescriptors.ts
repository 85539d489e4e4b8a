/*
 * Describes three places for stored data; the first leaves out `userSpecific`, which makes it
 * true, while the others are shared by the device's users.
 */
import { coreCacheVersion, moduleId, sharedCacheVersion } from '../config'
import type { PersistDescriptor } from '../types/coreState'

export const persistLocallyUserSpecific: PersistDescriptor = { moduleId, cacheVersion: coreCacheVersion }

export const persistCoreForEveryone: PersistDescriptor = {
  moduleId,
  cacheVersion: coreCacheVersion,
  userSpecific: false,
}

export const persistShared: PersistDescriptor = {
  moduleId: 'Shared',
  cacheVersion: sharedCacheVersion,
  userSpecific: false,
}
