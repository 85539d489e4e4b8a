/*
 * Writes and changes the text files of a phone project, one after another.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

export function writeFile(path, content) {
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(path, content)
}

export function changeFile(path, change) {
  writeFileSync(path, change(readFileSync(path, 'utf8')))
}

/** Copies our files over a project, and fills in the values: %APP_HOST%. */
export function layOver(folder, project, values) {
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue
    const source = join(entry.parentPath, entry.name)
    // `values` needs every name that the files use: another would be written as "undefined".
    const text = readFileSync(source, 'utf8').replaceAll(/%([A-Z_]+)%/g, (_, name) => values[name])
    // `scripts/phone/ios/App/x` goes to `App/x` in the project.
    writeFile(join(project, source.slice(folder.length)), text)
  }
}
