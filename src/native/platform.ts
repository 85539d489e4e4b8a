import type { Platform } from './bridge'

interface NativeShell {
  androidBridge?: unknown
  webkit?: { messageHandlers?: { bridge?: unknown } }
}

/** Recognises the phone app by globals that it defines before any script runs, so that no library has to load first. */
export function detectPlatform(): Platform {
  const shell = globalThis as NativeShell
  if (shell.androidBridge) return 'android'
  return shell.webkit?.messageHandlers?.bridge ? 'ios' : 'web'
}
