// What the oldest browsers that the build serves lack; `scripts/build/oldestBrowser.ts` looks for it.

function canParse(url: string, base?: string) {
  try {
    return Boolean(new URL(url, base))
  } catch {
    return false
  }
}

if (!('canParse' in URL)) Object.assign(URL, { canParse })
