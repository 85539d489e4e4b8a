import type { Platform } from './bridge'

interface NativeShell {
  androidBridge?: unknown
  webkit?: { messageHandlers?: { bridge?: unknown } }
}

/** The phone app leaves its mark in the page before any script runs, so no library is needed to ask. */
export function detectPlatform(): Platform {
  const shell = globalThis as NativeShell
  if (shell.androidBridge) return 'android'
  return shell.webkit?.messageHandlers?.bridge ? 'ios' : 'web'
}
