import { execSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'

/** Installs the packages when they are missing or older than the lock file. */
export function installDependencies() {
  const marker = 'node_modules/.package-lock.json'
  if (existsSync(marker) && statSync(marker).mtimeMs >= statSync('package-lock.json').mtimeMs) return
  console.log('\n  Installing the packages. This can take a minute or two.\n')
  execSync('npm ci --no-audit --no-fund', { stdio: 'inherit' })
}
