import { build, type Plugin, type ResolvedConfig, type Rolldown } from 'vite'

const SCRIPT = 'src/startup/early/index.ts'
const FIRST_SCREENS = { home: 'HomePage', login: 'LoginPage' }

type Bundle = Rolldown.OutputBundle

const chunksOf = (bundle: Bundle) => Object.values(bundle).filter(file => file.type === 'chunk')

/** Adds the chunk and all its static imports to the files found, with their style sheets. */
function collectFiles(bundle: Bundle, fileName: string, found: Set<string>) {
  const chunk = bundle[fileName]
  if (chunk?.type !== 'chunk' || found.has(fileName)) return
  found.add(fileName)
  for (const style of chunk.viteMetadata?.importedCss ?? []) found.add(style)
  for (const imported of chunk.imports) collectFiles(bundle, imported, found)
}

/** The files to preload for each first screen: those that `index.html` doesn't load anyway. */
function listFirstFiles(bundle: Bundle) {
  const entry = new Set<string>()
  for (const { isEntry, fileName } of chunksOf(bundle)) if (isEntry) collectFiles(bundle, fileName, entry)
  const filesOf = (screen: string) => {
    const found = new Set(entry)
    const chunk = chunksOf(bundle).find(({ moduleIds }) =>
      moduleIds.some(id => id.endsWith(`/${screen}.tsx`)),
    )
    if (chunk) collectFiles(bundle, chunk.fileName, found)
    return [...found].filter(file => !entry.has(file)).map(file => `/${file}`)
  }
  return { home: filesOf(FIRST_SCREENS.home), login: filesOf(FIRST_SCREENS.login) }
}

async function buildScript({ root, mode, envPrefix, resolve: { alias }, define }: ResolvedConfig) {
  const output = await build({
    configFile: false,
    root,
    mode,
    envPrefix,
    resolve: { alias },
    define,
    logLevel: 'error',
    build: {
      write: false,
      rolldownOptions: {
        input: SCRIPT,
        output: { format: 'iife' },
        treeshake: { propertyReadSideEffects: false },
      },
    },
  })
  const [chunk] = (output as Rolldown.RolldownOutput).output
  return chunk.code
}

/**
 * On a slow mobile network, the first page can be used about a second sooner: `src/startup/early/` is built as a small
 * script of its own, which preloads files and prefetches answers while the client loads.
 */
export function earlyScript(): Plugin {
  let config: ResolvedConfig
  let script: string
  let fileName: string
  return {
    name: 'early-script',
    apply: 'build',
    configResolved: resolved => void (config = resolved),
    async buildStart() {
      script = this.emitFile({ type: 'asset', name: 'early.js', source: await buildScript(config) })
    },
    generateBundle() {
      fileName = this.getFileName(script)
    },
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle = {} }) {
        const files = JSON.stringify(listFirstFiles(bundle))
        return [
          {
            tag: 'script',
            attrs: { async: true, fetchpriority: 'high', src: `/${fileName}`, 'data-files': files },
            injectTo: 'head',
          },
        ]
      },
    },
  }
}
