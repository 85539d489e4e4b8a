// Polyfills for the oldest supported browser; `scripts/build/oldestBrowser.ts` finds calls that need one.

function canParse(url: string, base?: string) {
  try {
    return Boolean(new URL(url, base))
  } catch {
    return false
  }
}

if (!('canParse' in URL)) Object.assign(URL, { canParse })
