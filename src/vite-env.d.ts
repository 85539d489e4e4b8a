/// <reference types="vite/client" />
import type { BuildSetting } from './config/buildSettings'

/**
 * Needed because the import makes this a module with its own scope.
 */
declare global {
  interface ImportMetaEnv extends Readonly<Partial<Record<BuildSetting, string>>> {}
}
